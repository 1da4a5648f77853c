/*
 * Reports a collected reward as "reward_collect", with the item type and the last completed level.
 */
namespace Qel.Vo;

public sealed class AnalyticCollectFromRewardCardEvent() : AnalyticEventBase("reward_collect")
{
    public required string CollectItemType { get; init; }

    public override Dictionary<string, object> GetParams() => base.GetParams().With("item_name", CollectItemType).AddLevelProgress();
}
