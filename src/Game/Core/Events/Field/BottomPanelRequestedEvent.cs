namespace Qel.Vo.Events;

public sealed class BottomPanelRequestedEvent : EventBase
{
    public Actor TargetActor { get; set; } = null!;
}
