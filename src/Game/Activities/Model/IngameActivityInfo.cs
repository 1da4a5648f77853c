namespace Qel.Vo.Data;

[Serializable]
public sealed class IngameActivityInfo(IngameActivityType activityType, int openTimestamp)
{
    /// <summary>Until the player has heard of it in the camp.</summary>
    public bool IsShowTutorialOnStart { get; set; }
    IngameActivityType _activityType = activityType;
    int _startsCount;
    int _openTimestamp = openTimestamp;

    /// <summary>For the next trip: it was paid for one that was over, or had its ticket already.</summary>
    public bool HasTicket;

    public IngameActivityType ActivityType => _activityType;
    public int StartsCount => _startsCount;
    public int OpenTimestamp => _openTimestamp;

    public void IncrementStartsCount() => _startsCount++;
}
