namespace Qel.Vo.Events;

public sealed class WindowAnimationEndEvent : EventBase
{
    public bool IsShow { get; set; }
    public Type WindowType { get; set; } = null!;
}
