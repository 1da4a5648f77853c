namespace Qel.Vo;

/// <summary>A goal is new.</summary>
public sealed class AnalyticQuestStart(int questId, int thread) : AnalyticEventBase("quest_start")
{
    public override Dictionary<string, object> GetParams() =>
        new() { ["quest_id"] = questId, ["thread_num"] = thread, ["power"] = GameLevelManager.GetActiveBirdpowerModel()?.BirdPoints ?? 0 };
}
