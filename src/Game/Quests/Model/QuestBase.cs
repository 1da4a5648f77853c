namespace Qel.Vo.Quests;

/// <summary>A quest of the player. It counts events until it is completed, and then informs its module.</summary>
public abstract partial class QuestBase : IDisposable
{
    public const int MainQuestThread = -1;

    static readonly IQuestRewardFactory[] _rewardFactories =
        [new QuestExperienceRewardFactory(), new QuestIngameActivityRewardFactory(), new QuestStarRewardFactory()];

    readonly List<QuestRewardItem> _questRewards = [];
    bool _counted;

    [Inject] internal QuestModuleBase QuestModule = null!;
    [Inject] internal IPlaygroundLayersContainer Core = null!;
    [Inject] internal QuestsFactory _questsFactory = null!;

    public QuestConfig QuestConfig { get; private set; } = null!;
    public QuestSaveDataBase QuestSave { get; protected set; } = null!;
    public int NeedProgress { get; protected set; }
    public int CurProgress { get; protected set; }

    /// <summary>True while no button shows the quest. Then its completion is not announced.</summary>
    public bool IsSilent { get; set; } = true;

    public int ID => QuestConfig.ID;
    public int Experience => QuestConfig.Experience;
    public bool IsComplete => CurProgress >= NeedProgress;

    /// <summary>True from the completion until the player has taken the reward. Goals of a level have none.</summary>
    internal bool IsRewardDue => IsComplete && !QuestConfig.is_win_condition && !QuestSave.IsRewarded;

    public bool IsTimer => QuestConfig.cond == GlobalEnums.Conditions.time;
    public bool IsMainQuest => QuestConfig.thread == MainQuestThread;
    public DropConfig Drop => DropConfigStorage.Instance.GetDrop(QuestConfig.Drop_ID);
    public int DropObject => Drop.Object_id;
    public IReadOnlyList<QuestRewardItem> QuestRewards => _questRewards;

    public virtual void Configurate(QuestConfig questConfig)
    {
        (QuestConfig, NeedProgress, CurProgress) = (questConfig, questConfig.condition_count, 0);
        foreach (var factory in _rewardFactories) factory.GenerateReward(_questsFactory, this, _questRewards);
        QuestSave = new QuestCountSaveData { QuestId = ID };
    }

    /// <summary>Starts counting.</summary>
    public abstract void MakeActive();

    /// <summary>The task as a sentence. hexColor highlights the amount.</summary>
    public abstract string GetQuestDescription(string hexColor);

    public virtual string GetProgressString() => ProgressText(CurProgress, NeedProgress);

    public virtual QuestSaveDataBase GetSaveData()
    {
        (QuestSave.QuestId, QuestSave.IsCompleted) = (ID, IsComplete);
        if (QuestSave is QuestCountSaveData save) save.Count = CurProgress;
        return QuestSave;
    }

    /// <summary>Restores the saved progress. When the saved data has another type, the table has changed and the quest starts anew.</summary>
    public virtual void LoadQuestData(QuestSaveDataBase questSaveData)
    {
        if (questSaveData is not QuestCountSaveData save)
        {
            Log.Warning($"Quest {ID} has changed since it was saved, and begins anew");
            return;
        }
        (QuestSave, CurProgress) = (save, Math.Min(save.Count, NeedProgress));
    }

    /// <summary>Called when the button exists, to count what is already on the field.</summary>
    public virtual void TryUpdateProgress() => CheckProgress();

    public void AddProgress(int amount)
    {
        Log.Info($"Add progress {amount}");
        if (_counted) return;
        SetProgress(CurProgress + amount);
        if (!QuestConfig.is_win_condition) GlobalEnums.OneShotSoundType.quest_progress.PlayOnce();
    }

    /// <summary>Whether the quest is completed. Informs the module the first time.</summary>
    public bool CheckProgress()
    {
        if (!IsComplete) return false;
        if (_counted) return true;
        _counted = true;
        QuestModule.ProcessComplete(this);
        return true;
    }

    /// <summary>The object that the quest asks for, or null.</summary>
    public Enum? GetTargetActor() => QuestConfig.cond switch
    {
        GlobalEnums.Conditions.get_dynamic_object or GlobalEnums.Conditions.tap_dynamic or GlobalEnums.Conditions.get_dynamic_all => BirdTarget,
        GlobalEnums.Conditions.merge_chain => Family().First().Type,
        // Takes the first object of the chain that birds can harvest, since they cannot harvest the smallest ones.
        GlobalEnums.Conditions.harvest_chain or GlobalEnums.Conditions.harvest_chain_any =>
            (Family().FirstOrDefault(row => row.Params.HaveParam(StaticActorConfig.CollectingDurationParam)) ?? Family().First()).Type,
        GlobalEnums.Conditions.time or GlobalEnums.Conditions.heal or GlobalEnums.Conditions.score or GlobalEnums.Conditions.spend_resources
            or GlobalEnums.Conditions.sell_actor or GlobalEnums.Conditions.complete_level or GlobalEnums.Conditions.sell_coins or GlobalEnums.Conditions.germinate => null,
        _ => ThingTarget,
    };

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    protected void SetProgress(int progress)
    {
        CurProgress = progress;
        if (!CheckProgress()) new OnQuestProgressEvent(ID, false).Invoke();
    }

    IEnumerable<StaticActorConfig> Family() => ActorConfigStorage.Instance.GetStaticObjects().Where(row => row.Merge_chain_id == QuestConfig.condition_value);
}
