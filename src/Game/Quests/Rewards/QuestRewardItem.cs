namespace Qel.Vo.UI.QuestReward;

/// <summary>One kind of reward for a goal.</summary>
public abstract class QuestRewardItem(QuestBase quest)
{
    public QuestBase Quest { get; } = quest;

    /// <summary>What its card shows.</summary>
    public virtual Enum Reward { get; protected set; } = null!;

    /// <summary>The number on its card; 0 shows none.</summary>
    public virtual int Count { get; protected set; }

    /// <summary>Pays. Ends when what it shows has ended.</summary>
    public abstract Task ProcessReward(QuestCompleteRewardCard rewardCard);
}
