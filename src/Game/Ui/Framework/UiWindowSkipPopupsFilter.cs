namespace Nuvi.Sketch;

/// <summary>Holds all popups back.</summary>
public sealed class UiWindowSkipPopupsFilter : IUiWindowFilter
{
    public bool CanBeExecuted(Type windowType) => UIExtension.GetWindowAttribute(windowType) is not { WindowType: WindowType.Popup };
}
