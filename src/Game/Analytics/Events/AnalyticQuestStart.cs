/*
 * Reports a started quest with the current bird points, whereas AnalyticQuestCompleteEvent sends
 * the highest power so far.
 */
namespace Qel.Vo;

public sealed class AnalyticQuestStart(int questId, int thread) : AnalyticEventBase("quest_start")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("quest_id", questId).With("thread_num", thread).With("power", AnalyticEventHelpers.Birds.BirdPoints);
}
