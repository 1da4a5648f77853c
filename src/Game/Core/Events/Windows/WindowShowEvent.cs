namespace Nuvi.Sketch;

public sealed class WindowShowEvent(Window window) : EventBase
{
    public Window Window { get; } = window;
}
