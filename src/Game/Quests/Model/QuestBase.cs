namespace Qel.Vo.Quests;

public abstract class QuestBase
{
    public QuestConfig QuestConfig { get; protected set; } = null!;

    public abstract QuestSaveDataBase GetSaveData();
}
