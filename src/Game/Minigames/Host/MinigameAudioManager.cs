using Qel.Vo;

namespace Minigames.Scripts;

/// <summary>Plays the sounds of a minigame only while it is selected and its turn has begun.</summary>
public static class MinigameAudioManager
{
    const float Volume = .5f;

    public static void PlayAudio(string gameId, string clip)
    {
        if (MiniGamesOrganizer.Instance is { } fair && fair.CurrentMinigameId == gameId && fair.GetIsEventStarted(gameId)) PlayBaseAudio(clip);
    }

    /// <summary>Plays a sound whichever game is selected.</summary>
    public static void PlayBaseAudio(string clip)
    {
        if (AudioManager.Instance?.AudioSoundModule is { IsOn: true }) new Sound(clip).Play(Volume);
    }
}
