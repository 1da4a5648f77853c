namespace Qel.Vo.Quests;

/// <summary>The goals of a trip, in threads.</summary>
public class QuestModuleWithSilent(List<int> completedQuestsList) : QuestModuleBase
{
    protected List<int> CompletedQuestsList { get; } = completedQuestsList;
}
