namespace Qel.Vo.UI;

/// <summary>A reward that tells about itself when it is pressed.</summary>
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
