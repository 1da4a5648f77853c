namespace Nuvi.Sketch
{
    public sealed class WindowShowEvent(Window window) : EventBase
    {
        public Window Window { get; } = window;
    }
}

namespace Qel.Vo.UI
{
    /// <summary>Raised when a window was closed, or only covered by another one (IsClosed is false).</summary>
    public sealed class WindowHideEvent(Window window, bool isClosed) : EventBase
    {
        public Window Window { get; } = window;
        public bool IsClosed { get; } = isClosed;
    }

    /// <summary>Raised when a window begins to open or to close.</summary>
    public sealed class WindowAnimationEvent(Window window, WindowAnimationEvent.Type eventType) : EventBase
    {
        public enum Type { Show, Hide }

        public Window Window { get; } = window;
        public Type EventType { get; } = eventType;
    }
}

namespace Qel.Vo.Events
{
    public sealed class WindowAnimationEndEvent : EventBase
    {
        public bool IsShow { get; set; }
        public Type WindowType { get; set; } = null!;
    }

    public sealed class StackCommandProcessedEvent : EventBase
    {
        public UICommand UICommand { get; set; } = null!;

        public void Invoke(UICommand uiCommand)
        {
            UICommand = uiCommand;
            Invoke();
        }
    }

    public sealed class ResourceCountersChanged(ResourceCountersPanel panel, bool active) : EventBase
    {
        public ResourceCountersPanel Panel { get; } = panel;
        public bool Active { get; } = active;
    }
}
