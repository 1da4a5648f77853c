using MiniGames.Api;

namespace Minigames.Scripts;

/// <summary>Where minigames find the game.</summary>
public sealed class ApiInstance
{
    public static ApiInstance Instance { get; } = new();
    public static MinigameUtils Utils { get; } = new();

    public MinigameTovelApi Api { get; } = new();
}
