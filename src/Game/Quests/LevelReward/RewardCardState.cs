namespace Qel.Vo.UI;

/// <summary>A state of a card that depends on how its prize is obtained. Each card has exactly one.</summary>
public abstract class RewardCardState : Component
{
    internal Text? _subtitleText;

    public bool IsEnabled { get; protected set; }
    public RewardCard RewardCard { get; private set; } = null!;
    public RewardWindow Window { get; private set; } = null!;

    /// <summary>The button that covers the whole card.</summary>
    protected ButtonWidget CardButton { get; private set; } = null!;
    protected RewardPool Reward => RewardCard.CurReward;

    public void Configurate(RewardWindow window, RewardCard card, ButtonWidget cardButton) => (Window, RewardCard, CardButton) = (window, card, cardButton);

    public virtual void Disable() => IsEnabled = false;

    /// <summary>Enables the state if it fits the card's prize.</summary>
    public abstract void UpdateState();

    /// <summary>Puts the prize into the camp's trailer.</summary>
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
