namespace Qel.Vo;

/// <summary>Sent when a window is closed or covered by another.</summary>
public sealed class AnalyticEventClosedWindow(Window window) : AnalyticEventBase("window_close")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("window_type", window.GetType().FullName).AddInamgeActivityTradeProgress(window);
}
