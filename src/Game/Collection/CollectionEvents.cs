namespace Qel.Vo.Events;

public sealed class DiscoveryRewardCollectedEvent : EventBase;

public sealed class OnMergeWindowTabClick(int id) : EventBase
{
    public int ID { get; } = id;
}

public sealed class YourPetsWindowUpdateEvent : EventBase;

public sealed class YourPetsWindowTabTapEvent(YourPetsWindowTab yourPetsWindowTab) : EventBase
{
    public YourPetsWindowTab YourPetsWindowTab { get; } = yourPetsWindowTab;
}

public sealed class YourPetsWindowTabSelectedEvent(YourPetsWindowTab yourPetsWindowTab, YourPetsTabInfo yourPetsTabInfo) : EventBase
{
    public YourPetsWindowTab YourPetsWindowTab { get; } = yourPetsWindowTab;
    public YourPetsTabInfo YourPetsTabInfo { get; } = yourPetsTabInfo;
}

public sealed class YourPetsWindowTabUnselectedEvent(YourPetsWindowTab yourPetsWindowTab, YourPetsTabInfo yourPetsTabInfo) : EventBase
{
    public YourPetsWindowTab YourPetsWindowTab { get; } = yourPetsWindowTab;
    public YourPetsTabInfo YourPetsTabInfo { get; } = yourPetsTabInfo;
}

public sealed class YourPetsWindowCardInfoEvent(Enum actorType) : EventBase
{
    public Enum ActorType { get; } = actorType;
}

public sealed class YourPetsWindowCardBuyEvent(YourPetsWindowCard yourPetsWindowCard) : EventBase
{
    public YourPetsWindowCard YourPetsWindowCard { get; } = yourPetsWindowCard;
}

public sealed class YourPetsWindowCardMergeEvent(int mergeCount, bool isStatic, Enum actorType) : EventBase
{
    public int MergeCount { get; } = mergeCount;
    public bool IsStatic { get; } = isStatic;
    public Enum ActorType { get; } = actorType;
}
