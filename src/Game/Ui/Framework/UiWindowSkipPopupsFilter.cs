namespace Nuvi.Sketch;

/// <summary>Blocks all popups.</summary>
public sealed class UiWindowSkipPopupsFilter : IUiWindowFilter
{
    public bool CanBeExecuted(Type windowType) => UIExtension.GetWindowAttribute(windowType) is not { WindowType: WindowType.Popup };
}
