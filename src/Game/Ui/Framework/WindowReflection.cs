namespace Nuvi.Sketch;

/// <summary>One showing of a window, and what it was shown with.</summary>
public sealed record WindowReflection(Window Window, IWindowArgs? WindowArgs)
{
    public UIStack Stack => Window.Stack;
}
