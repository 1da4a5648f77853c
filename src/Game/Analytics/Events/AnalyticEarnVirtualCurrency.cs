namespace Qel.Vo;

public sealed class AnalyticEarnVirtualCurrency(ResourceType virtualCurrencyName, GlobalEnums.EarnSource source, int value, string sellItemName)
    : AnalyticEventBase("earn_virtual_currency")
{
    public ResourceType VirtualCurrencyName { get; } = virtualCurrencyName;
    public GlobalEnums.EarnSource Source { get; } = source;
    public int Value { get; } = value;
    public string SellItemName { get; } = sellItemName;
}
