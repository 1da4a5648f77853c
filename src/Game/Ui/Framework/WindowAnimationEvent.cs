namespace Qel.Vo.UI;

/// <summary>A window begins to come or to go.</summary>
public sealed class WindowAnimationEvent(Window window, WindowAnimationEvent.Type eventType) : EventBase
{
    public enum Type { Show, Hide }

    public Window Window { get; } = window;
    public Type EventType { get; } = eventType;
}
