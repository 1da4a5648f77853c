/*
 * Reports a full storage with its capacity and place. The three coin types give
 * "full_coin_storage", every other type "full_stone_storage".
 */
namespace Qel.Vo;

public sealed class AnalyticResourceOverflowEvent(ResourceType resourceType)
    : AnalyticEventBase(resourceType is ResourceType.Coin or ResourceType.MadagascarCoin or ResourceType.AtlantisCoin ? "full_coin_storage" : "full_stone_storage")
{
    public ResourceType ResourceType { get; } = resourceType;

    public override Dictionary<string, object> GetParams() => base.GetParams().AddSpotParams().With("capacity", PlayerProfile.Instance.ResourcesModel.GetResourceMaxValue(ResourceType));
}
