/*
 * Reports spent currency and what it was spent on, with the balances and place as they are when
 * GetParams runs.
 */
namespace Qel.Vo;

public sealed class AnalyticSpendVirtualCurrency(ResourceType virtualCurrencyName, int value, string itemName, string source) : AnalyticEventBase("spend_virtual_currency")
{
    public ResourceType VirtualCurrencyName { get; } = virtualCurrencyName;
    public int Value { get; } = value;
    public string ItemName { get; } = itemName;
    public string Source { get; } = source;

    /// <summary>
    /// An empty source is turned into null, which With skips, so no blank value is sent.
    /// </summary>
    public override Dictionary<string, object> GetParams() => base.GetParams()
        .With("item_name", ItemName).With("virtual_currency_name", VirtualCurrencyName).With("value", Value).With("source", Source == "" ? null : Source)
        .AddResources().AddSpotParams();
}
