namespace Qel.Vo;

public sealed class AnalyticCollectFromRewardCardEvent : AnalyticEventBase
{
    public AnalyticCollectFromRewardCardEvent() : base("reward_collect") { }

    public required string CollectItemType { get; init; }
}
