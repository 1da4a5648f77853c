namespace Qel.Vo.Data;

[Serializable]
public sealed class IngameActivityModel : IPlayerModel
{
    public const string IngameActivityCooldownParam = "ingame_activity_cooldown";

    IngameActivityItem? _currentIngameActivity;
    IngameActivityType _prevActivityType;
    int _cooldownEndTimestamp;
    List<IngameActivityInfo> _ingameActivityInfos = [];
    List<IngameActivityItem> _ingameActivityItems = [];
    List<IngameActivityType> _doneActivity = [];
    List<IngameActivityType> _tempDoneActivity = [];
    List<IngameActivityType> _visitedActivities = [IngameActivityType.None];
    int _lastPlayDay;
    public int BirdSleepEndTime;

    public static int IngameActivityCooldown => default;

    public IngameActivityItem? CurrentIngameActivity => _currentIngameActivity;
    public bool IngameActivitiesUnlocked => _ingameActivityInfos.Count > 0;
    public IngameActivityType PrevActivityType => _prevActivityType;
    public int CooldownEndTimestamp => _cooldownEndTimestamp;

    public void Init(bool isNewCreatedObject) { }

    public void Dispose() { }

    public IngameActivityItem? GetActivityItem(IngameActivityType activityType) => CurrentIngameActivity is { } item && item.ActivityType == activityType ? item : null;

    public IngameActivityInfo? GetIngameActivityInfo(IngameActivityType activityType) => _ingameActivityInfos.Find(info => info.ActivityType == activityType);

    public bool IsAllEventsExplored() => default;

    public bool TryDiscoverActivity(IngameActivityConfig activityConfig) => default;

    public IngameActivityInfo? GetNextPossibleIngameActivity() => default;

    public bool TryStartNextIngameActivity() => default;

    public bool TryAddActivity(IngameActivityConfig activityConfig) => default;

    public void MarkActivityAsVisited(IngameActivityType activityType) { }

    public bool IsActivityVisited(IngameActivityType activityType) => _visitedActivities.Contains(activityType);

    public void IngameActivityComplete(IngameActivityItem activityToRemove, bool withDone) { }

    public void ResetCooldown() => _cooldownEndTimestamp = 0;
}
