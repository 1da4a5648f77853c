using MiniGames.Api.Models;
using Minigames.Scripts.ExtraRewards;

namespace MiniGames.Api;

/// <summary>What the minigames share on the screen: the popup of prizes and the row of chests.</summary>
public sealed class MinigameUtils
{
    /// <summary>Shows what was won. Without a way to go on there is one button only.</summary>
    public void ShowRewardView(string gameId, List<ResourceModel> rewards, Action? onClaimButtonPressed, Action? onContinueButtonPressed = null, Action? onRewardViewOpened = null) { }

    public void HideRewardView() { }

    public void ShowExtraRewards(List<ExtraRewardModel> models, int rewardsReceivedAmount, int maxFillAmount, bool isUpArrow,
        Action<ExtraRewardModel> onGetReward, Action<ExtraRewardModel> onShowReward, Action? onHideWindow) { }
}
