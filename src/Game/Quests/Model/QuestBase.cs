namespace Qel.Vo.Quests;

public abstract class QuestBase;
