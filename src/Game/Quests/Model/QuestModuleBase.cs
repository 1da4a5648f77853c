namespace Qel.Vo.Quests;

/// <summary>The goals of one place.</summary>
public abstract class QuestModuleBase : IDisposable
{
    [Inject] internal QuestsFactory _questsFactory = null!;

    public List<QuestBase> AllMissions { get; } = [];
    public bool HasSideQuest { get; protected set; }
    public bool HasTimer { get; protected set; }

    public virtual void Dispose() { }

    /// <summary>The field stands: goals go on where they were, or begin.</summary>
    public virtual void GenerateQuests() { }

    public virtual void CreateButtons(QuestButtonsContainer questButtonsContainer) { }

    /// <summary>The reward was taken.</summary>
    public virtual void ReplaceMission(QuestBase questToRemove) { }

    public virtual QuestBase? AddQuestToList(QuestConfig quest) => null;

    /// <summary>A goal is reached.</summary>
    public virtual void ProcessComplete(QuestBase quest) { }
}
