namespace Nuvi.Sketch;

/// <summary>A request to show or hide a window.</summary>
public sealed class UICommand(UICommand.Type commandType, Window window, IWindowArgs? windowArgs)
{
    public enum Type { Undefined, Show, Hide, HideAll }

    public Type CommandType { get; } = commandType;
    public Window Window { get; } = window;
    public IWindowArgs? WindowArgs { get; } = windowArgs;
}
