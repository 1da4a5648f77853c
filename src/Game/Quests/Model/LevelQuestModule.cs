namespace Qel.Vo.Quests;

/// <summary>The goals that end a regular level.</summary>
public sealed class LevelQuestModule : QuestModuleBase;
