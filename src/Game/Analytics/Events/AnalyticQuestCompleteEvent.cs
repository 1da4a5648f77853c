namespace Qel.Vo;

/// <summary>A goal is reached, or its reward taken.</summary>
public sealed class AnalyticQuestCompleteEvent(int questId, int threadNum) : AnalyticEventBase("quest_completed")
{
    public override Dictionary<string, object> GetParams()
    {
        var values = new Dictionary<string, object> { ["quest_id"] = questId, ["thread_num"] = threadNum, ["power"] = GameLevelManager.GetActiveBirdpowerModel()?.MaxBirdPower ?? 0 };
        if (!GameLevelManager.IsCampOrInGameActivity()) values["spot_type"] = "level";
        return values;
    }
}
