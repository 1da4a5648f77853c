namespace Qel.Vo.Data;

[Serializable]
public sealed class IngameActivityTrophyRoadItem(IngameActivityType activityType)
{
    public IngameActivityType ActivityType = activityType;
    public int TakeRewardPremiumCount;
    public int TakeRewardFreeCount;
    public int TakeAlternativeCount;
}
