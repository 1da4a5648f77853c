namespace Qel.Vo.Quests;

/// <summary>One goal of the player. It counts what happens until there is enough, and then tells the module of its place.</summary>
public abstract class QuestBase : IDisposable
{
    public const int MainQuestThread = -1;

    readonly List<QuestRewardItem> _questRewards = [];
    bool _counted;

    [Inject] internal QuestModuleBase QuestModule = null!;
    [Inject] internal IPlaygroundLayersContainer Core = null!;
    [Inject] internal QuestsFactory _questsFactory = null!;

    public QuestConfig QuestConfig { get; private set; } = null!;
    public QuestSaveDataBase QuestSave { get; protected set; } = null!;
    public int NeedProgress { get; protected set; }
    public int CurProgress { get; protected set; }

    /// <summary>Nobody sees it, so nobody is told when it is complete.</summary>
    public bool IsSilent { get; set; } = true;

    public int ID => QuestConfig.ID;
    public int Experience => QuestConfig.Experience;
    public bool IsComplete => CurProgress >= NeedProgress;
    public bool IsTimer => QuestConfig.cond == GlobalEnums.Conditions.time;
    public bool IsMainQuest => QuestConfig.thread == MainQuestThread;
    public DropConfig Drop => DropConfigStorage.Instance.GetDrop(QuestConfig.Drop_ID);
    public int DropObject => Drop.Object_id;
    public IReadOnlyList<QuestRewardItem> QuestRewards => _questRewards;

    public virtual void Configurate(QuestConfig questConfig)
    {
        (QuestConfig, NeedProgress, CurProgress) = (questConfig, questConfig.condition_count, 0);
        QuestSave = new QuestCountSaveData { QuestId = ID };
    }

    /// <summary>From now on it counts.</summary>
    public virtual void MakeActive() { }

    /// <summary>What to do, in a sentence.</summary>
    public virtual string GetQuestDescription(string hexColor) => "";

    public virtual string GetProgressString() => $"{CurProgress}/{NeedProgress}";

    public virtual QuestSaveDataBase GetSaveData() => QuestSave;

    public virtual void LoadQuestData(QuestSaveDataBase questSaveData) { }

    /// <summary>Its button stands: what is on the field already may count.</summary>
    public virtual void TryUpdateProgress() => CheckProgress();

    public void AddProgress(int amount) { }

    public bool CheckProgress() => false;

    /// <summary>The thing or bird it is about, if it is about one.</summary>
    public Enum? GetTargetActor() => null;

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);
}
