namespace Qel.Vo.Events;

public sealed class IngameActivityUpdateEvent(IngameActivityType curActivity, IngameActivityUpdateEvent.ActivityUpdateType updateType) : EventBase
{
    public enum ActivityUpdateType { New, BecameAble, Removed, TrophyUpdate, Incomplete }

    public IngameActivityType CurActivity { get; } = curActivity;
    public ActivityUpdateType UpdateType { get; } = updateType;
    public IngameActivityItem? CurIngameActivityItem => PlayerProfile.Instance.IngameActivityModel.GetActivityItem(CurActivity);
}

public sealed class IngameActivityTradeItemsChangeEvent : EventBase;

public sealed class DailyTradeActorsCountUpdateEvent : EventBase;

public sealed class DailyTradeTaskUpdateEvent : EventBase;

public sealed class OnDailyRewardGainEvent : EventBase;
