using MiniGames.Api.Models;
using Minigames.Scripts.UI;

namespace MiniGames.Api;

/// <summary>What the minigames share on the screen.</summary>
public sealed class MinigameUtils
{
    /// <summary>Shows what was won. Without a way to go on there is one button only.</summary>
    public void ShowRewardView(IReadOnlyList<ResourceModel> rewards, Action? onClaimButtonPressed, Action? onContinueButtonPressed = null, Action? onRewardViewOpened = null) =>
        UIManager.Instance.Show<MinigamesRewardPopup>(new MinigamesRewardPopupArgs([.. rewards], onClaimButtonPressed, onContinueButtonPressed, onRewardViewOpened));

    /// <summary>Nothing counts as answered.</summary>
    public void HideRewardView()
    {
        if (UIManager.Instance.IsWindowActive<MinigamesRewardPopup>(checkPending: true)) UIManager.Instance.Hide<MinigamesRewardPopup>();
    }
}
