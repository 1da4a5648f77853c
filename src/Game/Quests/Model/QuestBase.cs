namespace Qel.Vo.Quests;

public abstract class QuestBase
{
    public QuestConfig QuestConfig { get; protected set; } = null!;

    public virtual int NeedProgress => QuestConfig.condition_count;
    public int CurProgress { get; protected set; }

    public abstract QuestSaveDataBase GetSaveData();

    public virtual void TryUpdateProgress() { }
}
