/*
 * Reports an opened window by its full type name, with the trade progress if it is a trip's trade
 * window.
 */
namespace Qel.Vo;

public class AnalyticEventOpenedWindow(Window window) : AnalyticEventBase("window_open")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("window_type", window.GetType().FullName).AddInamgeActivityTradeProgress(window);
}
