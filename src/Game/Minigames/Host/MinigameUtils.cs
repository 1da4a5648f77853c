using Minigames.Scripts.UI;
using MiniGames.Api.Models;

namespace MiniGames.Api;

/// <summary>The popup of prizes that all minigames share.</summary>
public sealed class MinigameUtils
{
    /// <summary>Shows the prizes. Without onContinueButtonPressed there is only the button that takes them.</summary>
    public void ShowRewardView(IReadOnlyList<ResourceModel> rewards, Action? onClaimButtonPressed, Action? onContinueButtonPressed = null, Action? onRewardViewOpened = null) =>
        UIManager.Instance.Show<MinigamesRewardPopup>(new MinigamesRewardPopupArgs([.. rewards], onClaimButtonPressed, onContinueButtonPressed, onRewardViewOpened));

    /// <summary>Closes the popup without calling either action.</summary>
    public void HideRewardView()
    {
        if (UIManager.Instance.IsWindowActive<MinigamesRewardPopup>(checkPending: true)) UIManager.Instance.Hide<MinigamesRewardPopup>();
    }
}
