using MiniGames.Api.Models;

namespace Minigames.Scripts.UI;

public sealed class MinigamesRewardPopupArgs(IReadOnlyList<ResourceModel> rewards, Action? onClaim, Action? onContinue, Action? onOpened) : IWindowArgs
{
    public IReadOnlyList<ResourceModel> Rewards { get; } = rewards;
    public Action? OnClaim { get; } = onClaim;

    /// <summary>A way to go on without taking them yet.</summary>
    public Action? OnContinue { get; } = onContinue;
    public Action? OnOpened { get; } = onOpened;
}
