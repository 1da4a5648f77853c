namespace Minigames.Scripts;

/// <summary>Sounds of a minigame are heard only while it is on the screen.</summary>
public static class MinigameAudioManager
{
    public static void PlayAudio(string gameId, string clip, float volume = 0.5f) { }
}
