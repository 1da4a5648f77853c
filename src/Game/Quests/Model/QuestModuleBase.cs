namespace Qel.Vo.Quests;

/// <summary>The goals of one place.</summary>
public abstract class QuestModuleBase : IDisposable
{
    public List<QuestBase> AllMissions { get; } = [];

    public virtual void GenerateQuests() { }

    public virtual void CreateButtons(QuestButtonsContainer questButtonsContainer) { }

    public virtual void Dispose() { }
}
