namespace Qel.Vo.Events;

public sealed class YourPetsWindowCardMergeEvent(int mergeCount, bool isStatic, Enum actorType) : EventBase
{
    public int MergeCount { get; } = mergeCount;
    public bool IsStatic { get; } = isStatic;
    public Enum ActorType { get; } = actorType;
}
