namespace Qel.Vo.UI.QuestReward;

public abstract class QuestRewardItem(QuestBase quest)
{
    public QuestBase Quest { get; } = quest;

    /// <summary>The object or resource that the reward's card shows.</summary>
    public abstract Enum Reward { get; }

    /// <summary>The number on the reward's card. 0 shows none.</summary>
    public virtual int Count => 0;

    /// <summary>Gives the reward. Completes when its animation has ended.</summary>
    public abstract Task ProcessReward(QuestCompleteRewardCard rewardCard);
}
