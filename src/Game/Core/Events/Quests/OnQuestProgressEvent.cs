namespace Qel.Vo.Events;

public sealed class OnQuestProgressEvent(int id, bool isComplete) : EventBase
{
    public int Id { get; } = id;
    public bool IsComplete { get; } = isComplete;
}
