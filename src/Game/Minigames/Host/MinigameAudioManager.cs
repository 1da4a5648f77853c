using Qel.Vo;

namespace Minigames.Scripts;

/// <summary>Sounds of a minigame are heard only while it is on the screen, and not from one that only shows how it goes.</summary>
public static class MinigameAudioManager
{
    const float Volume = .5f;

    public static void PlayAudio(string gameId, string clip)
    {
        if (MiniGamesOrganizer.Instance is { } fair && fair.CurrentMinigameId == gameId && fair.GetIsEventStarted(gameId)) PlayBaseAudio(clip);
    }

    /// <summary>Whatever is on the screen.</summary>
    public static void PlayBaseAudio(string clip)
    {
        if (AudioManager.Instance?.AudioSoundModule is { IsOn: true }) new Sound(clip).Play(Volume);
    }
}
