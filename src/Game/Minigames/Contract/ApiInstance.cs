using Minigames.Api;
using MiniGames.Api;

namespace Minigames.Scripts;

/// <summary>Where minigames find the game.</summary>
public sealed class ApiInstance
{
    MinigameAbstractApi? _api;

    public static ApiInstance Instance { get; } = new();
    public static MinigameUtils Utils { get; } = new();

    public MinigameAbstractApi Api => _api ?? throw new InvalidOperationException("No minigame may ask the game for something before InitApi.");
    public bool HasApi => _api != null;

    public void InitApi(MinigameAbstractApi api)
    {
        _api = api;
        api.InitLocalization();
        api.InitMinigamesConfig();
    }
}
