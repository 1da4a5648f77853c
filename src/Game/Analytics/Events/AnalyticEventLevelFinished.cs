/*
 * Reports "action_end" with the result, the reward percentages, the last completed level and the
 * resources.
 */
namespace Qel.Vo;

/// <summary>Sent when the player leaves a regular level.</summary>
public sealed class AnalyticEventLevelFinished() : AnalyticEventBase("action_end")
{
    /// <summary>
    /// Stays 0 unless SetAsWin is called, which must happen before the event is invoked, since
    /// GetParams reads it then.
    /// </summary>
    int _result;

    static LevelRewardModel Rewards => PlayerProfile.Instance.LevelRewardModel;

    public AnalyticEventLevelFinished SetAsWin()
    {
        _result = 1;
        return this;
    }

    public override Dictionary<string, object> GetParams() => base.GetParams()
        .With("free_rewards_pct", Rewards.GetFreeClaimRewardPercent()).With("paid_rewards_pct", Rewards.GetPaidClaimRewardPercent()).With("result", _result)
        .AddLevelProgress().AddResources();
}
