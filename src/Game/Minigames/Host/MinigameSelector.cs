using Minigames.Api;

namespace MiniGames.UI;

/// <summary>A game in the list.</summary>
public sealed class MinigameSelector : Component
{
    public MinigameEventConfig EventConfig { get; private set; } = new("", 0, 0);
    public bool IsEventStarted { get; private set; }
}
