namespace Qel.Vo;

public sealed class AnalyticMarketingOptimizeEvent(int value) : AnalyticEventBase("market_optimize")
{
    public int Value { get; } = value;
}
