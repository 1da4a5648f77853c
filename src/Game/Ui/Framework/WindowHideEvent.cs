namespace Qel.Vo.UI;

/// <summary>A window is closed, or only covered by another.</summary>
public sealed class WindowHideEvent(Window window, bool isClosed) : EventBase
{
    public Window Window { get; } = window;
    public bool IsClosed { get; } = isClosed;
}
