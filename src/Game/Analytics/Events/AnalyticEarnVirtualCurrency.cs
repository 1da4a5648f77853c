/*
 * Reports earned currency, with the balances, experience and place as they are when GetParams
 * runs, not when the event was created.
 */
namespace Qel.Vo;

public sealed class AnalyticEarnVirtualCurrency(ResourceType virtualCurrencyName, GlobalEnums.EarnSource source, int value, string sellItemName)
    : AnalyticEventBase("earn_virtual_currency")
{
    public ResourceType VirtualCurrencyName { get; } = virtualCurrencyName;
    public GlobalEnums.EarnSource Source { get; } = source;
    public int Value { get; } = value;

    /// <summary>
    /// With skips null values, so a sellItemName passed with a source other than sell_actor is not
    /// sent.
    /// </summary>
    public override Dictionary<string, object> GetParams() => base.GetParams()
        .With("item_name", Source == GlobalEnums.EarnSource.sell_actor ? sellItemName : null).With("source", Source).With("virtual_currency_name", VirtualCurrencyName)
        .With("value", Value).With("exp", PlayerProfile.Instance.ExperienceModel.CurLevelExp)
        .AddResources().AddSpotParams();
}
