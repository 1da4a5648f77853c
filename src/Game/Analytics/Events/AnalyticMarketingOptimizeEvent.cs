/*
 * Reports "market_optimize" with the value given by the caller.
 */
namespace Qel.Vo;

public sealed class AnalyticMarketingOptimizeEvent(int value) : AnalyticEventBase("market_optimize")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("market_value", value);
}
