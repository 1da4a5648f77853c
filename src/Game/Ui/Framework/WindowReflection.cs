namespace Nuvi.Sketch;

/// <summary>An entry in the stack: a window with the arguments that it was opened with.</summary>
public sealed record WindowReflection(Window Window, IWindowArgs? WindowArgs)
{
    public UIStack Stack => Window.Stack;
}
