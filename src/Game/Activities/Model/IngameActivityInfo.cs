namespace Qel.Vo.Data;

[Serializable]
public sealed class IngameActivityInfo(IngameActivityType activityType, int openTimestamp)
{
    /// <summary>True until the tutorial in the camp has announced the trip.</summary>
    public bool IsShowTutorialOnStart { get; set; }
    IngameActivityType _activityType = activityType;
    int _startsCount;
    int _openTimestamp = openTimestamp;

    /// <summary>A golden ticket kept for the next trip, because the one it was bought for had ended or already had a ticket.</summary>
    public bool HasTicket;

    public IngameActivityType ActivityType => _activityType;
    public int StartsCount => _startsCount;
    public int OpenTimestamp => _openTimestamp;

    public void IncrementStartsCount() => _startsCount++;
}
