namespace Qel.Vo.UI;

/// <summary>Shows a reward. A press opens a window about it.</summary>
public sealed class RewardInfoOpener : Component, ITouched
{
    internal ActorUI _rewardUI = null!;

    public Reward RewardInfo { get; set; } = new();

    public void UpdateInfo()
    {
        if (RewardInfo.RewardItem is { } item) _rewardUI.SetActorAsync(item, isStaticOnly: true).Forget();
    }

    public void OnPointerClick(Touch touch)
    {
        if (RewardInfo.RewardItem is { } item) UIManager.Instance.Show<RewardsInfoWindow>(new RewardsInfoWindowArgs(item, ActorsHelpers.GetLocalizedName(item)));
    }
}
