using MiniGames.Api;

namespace Minigames.Scripts;

/// <summary>Gives the minigames access to the rest of the game.</summary>
public sealed class ApiInstance
{
    public static ApiInstance Instance { get; } = new();
    public static MinigameUtils Utils { get; } = new();

    public MinigameTovelApi Api { get; } = new();
}
