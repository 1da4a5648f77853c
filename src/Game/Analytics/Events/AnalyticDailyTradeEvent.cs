namespace Qel.Vo;

/// <summary>Something was given to the trader, or he has paid.</summary>
public sealed class AnalyticDailyTradeEvent(string eventName, int tradeId) : AnalyticEventBase(eventName)
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("trade_id", tradeId);
}
