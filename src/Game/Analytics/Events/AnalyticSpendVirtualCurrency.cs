namespace Qel.Vo;

public sealed class AnalyticSpendVirtualCurrency(ResourceType virtualCurrencyName, int value, string itemName, string source) : AnalyticEventBase("spend_virtual_currency")
{
    public ResourceType VirtualCurrencyName { get; } = virtualCurrencyName;
    public int Value { get; } = value;
    public string ItemName { get; } = itemName;
    public string Source { get; } = source;
}
