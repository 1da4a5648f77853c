namespace Qel.Vo;

/// <summary>Sent when a quest is completed or its reward taken.</summary>
public sealed class AnalyticQuestCompleteEvent(int questId, int threadNum) : AnalyticEventBase("quest_completed")
{
    public override Dictionary<string, object> GetParams() => base.GetParams()
        .With("spot_type", GameLevelManager.IsCampOrInGameActivity() ? null : "level")
        .With("quest_id", questId).With("thread_num", threadNum).With("power", AnalyticEventHelpers.MaxBirdPower).AddSpotParams();
}
