namespace Qel.Vo;

/// <summary>A film was offered.</summary>
public sealed class AnalyticsRewardPlacementPromptEvent : AnalyticEventBase
{
    readonly Dictionary<string, object> _params;

    public AnalyticsRewardPlacementPromptEvent(string placement, string rewardType, bool isCached, bool isFree) : base("reward_placement_prompt")
    {
        EventTargetModule = AnalyticModule.Adjust;
        _params = new() { ["placement"] = placement, ["placement_reward_type"] = rewardType, ["is_cached"] = isCached, ["is_free"] = isFree };
    }

    public override Dictionary<string, object> GetParams() => _params;
}
