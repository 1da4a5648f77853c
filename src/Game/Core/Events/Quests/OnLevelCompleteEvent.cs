namespace Qel.Vo.Events;

public sealed class OnLevelCompleteEvent : EventBase
{
    public QuestBase Quest { get; set; } = null!;
}
