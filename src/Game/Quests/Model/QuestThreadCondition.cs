namespace Qel.Vo.Quests;

/// <summary>A condition that starts a thread of quests.</summary>
public abstract class QuestThreadCondition(int threadId)
{
    public int ThreadId { get; } = threadId;

    protected QuestModuleCamp QuestModule { get; private set; } = null!;

    public virtual void Configurate(QuestModuleCamp questModule) => QuestModule = questModule;

    public abstract bool IsReached();
}
