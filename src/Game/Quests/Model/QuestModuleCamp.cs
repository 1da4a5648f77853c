namespace Qel.Vo.Quests;

/// <summary>The goals of the camp.</summary>
public sealed class QuestModuleCamp(List<int> completedQuestsList) : QuestModuleWithSilent(completedQuestsList);
