namespace Qel.Vo;

/// <summary>A goal is reached, or its reward taken.</summary>
public sealed class AnalyticQuestCompleteEvent(int questId, int threadNum) : AnalyticEventBase("quest_completed")
{
    public override Dictionary<string, object> GetParams() => base.GetParams()
        .With("spot_type", GameLevelManager.IsCampOrInGameActivity() ? null : "level")
        .With("quest_id", questId).With("thread_num", threadNum).With("power", AnalyticEventHelpers.MaxBirdPower).AddSpotParams();
}
