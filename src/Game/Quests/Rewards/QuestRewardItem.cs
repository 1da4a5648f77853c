namespace Qel.Vo.UI.QuestReward;

/// <summary>One kind of reward for a goal.</summary>
public abstract class QuestRewardItem(QuestBase quest)
{
    public QuestBase Quest { get; } = quest;

    /// <summary>What its card shows.</summary>
    public abstract Enum Reward { get; }

    /// <summary>The number on its card; 0 shows none.</summary>
    public virtual int Count => 0;

    /// <summary>Pays. Ends when what it shows has ended.</summary>
    public abstract Task ProcessReward(QuestCompleteRewardCard rewardCard);
}
