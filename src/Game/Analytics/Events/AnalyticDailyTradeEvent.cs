namespace Qel.Vo;

/// <summary>Sent when things were given to the trader, or his reward was taken.</summary>
public sealed class AnalyticDailyTradeEvent(string eventName, int tradeId) : AnalyticEventBase(eventName)
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("trade_id", tradeId);
}
