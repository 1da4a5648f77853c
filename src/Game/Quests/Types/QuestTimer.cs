namespace Qel.Vo.Quests;

/// <summary>The time limit of a level: it runs down.</summary>
public sealed class QuestTimer : QuestBase;
