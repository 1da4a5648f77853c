namespace Qel.Vo.UI;

/// <summary>How a card is had. Each card has one way.</summary>
public abstract class RewardCardState : Component
{
    internal Text? _subtitleText;

    public bool IsEnabled { get; protected set; }
    public RewardCard RewardCard { get; private set; } = null!;
    public RewardWindow Window { get; private set; } = null!;

    /// <summary>The whole card can be pressed.</summary>
    protected ButtonWidget CardButton { get; private set; } = null!;
    protected RewardPool Reward => RewardCard.CurReward;

    public void Configurate(RewardWindow window, RewardCard card, ButtonWidget cardButton) => (Window, RewardCard, CardButton) = (window, card, cardButton);

    public virtual void Disable() => IsEnabled = false;

    /// <summary>Enables it where it fits the reward.</summary>
    public abstract void UpdateState();

    /// <summary>The camp's trailer brings it home.</summary>
    public virtual void ClaimReward()
    {
        PlayerProfile.Instance.CampModel.UnclaimedTrailerRewards.AddUnclaimed(Reward.ActorType);
        Tell();
    }

    protected void Tell() => new AnalyticCollectFromRewardCardEvent { CollectItemType = Reward.ActorType.ToString() }.Invoke();

    protected void Enable()
    {
        IsEnabled = true;
        if (_subtitleText != null) _subtitleText.Content = ActorsHelpers.IsEgg(Reward.ActorType) ? "" : ActorsHelpers.GetActorLevelString(Reward.ActorType, isFullLabel: true);
    }
}
