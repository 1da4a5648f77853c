namespace Qel.Vo.Quests;

/// <summary>The goals of one place: which there are, and what happens when one is reached.</summary>
public abstract class QuestModuleBase : IDisposable
{
    // Long enough for a merge, the birds that come out of it, and its cheer.
    const float LookSeconds = 2, LaterSeconds = .1f;

    [Inject] internal QuestsFactory _questsFactory = null!;

    public List<QuestBase> AllMissions { get; } = [];
    public bool HasSideQuest { get; protected set; }
    public bool HasTimer { get; protected set; }

    /// <summary>They count no more. What they have counted is still saved with their place.</summary>
    public virtual void Dispose()
    {
        foreach (var quest in AllMissions) quest.Dispose();
        EventObserversDisposer.ClearEventObservers(this);
    }

    /// <summary>The field stands: goals go on where they were, or begin.</summary>
    public abstract void GenerateQuests();

    public abstract void CreateButtons(QuestButtonsContainer? questButtonsContainer);

    /// <summary>The reward of a goal was taken.</summary>
    public virtual void ReplaceMission(QuestBase questToRemove) { }

    public virtual QuestBase? AddQuestToList(QuestConfig quest)
    {
        var added = _questsFactory.CreateQuest(quest);
        added.MakeActive();
        AllMissions.Add(added);
        return added;
    }

    /// <summary>A goal is reached.</summary>
    public abstract void ProcessComplete(QuestBase quest);

    /// <summary>Begins what is to be done here and has not begun yet.</summary>
    public abstract void GenerateNewQuests();

    protected void GenerateQuestsForLevelWtihThread()
    {
        RestoreQuests(GameLevelManager.GetPlayerLevelData()?.PlayerLevelQuestData?.QuestSaves ?? []);
        GenerateNewQuests();
        // Only now: whether a level is won depends on all of its goals.
        foreach (var quest in AllMissions.Where(quest => quest is { IsComplete: true, IsTimer: false }).ToArray()) ProcessComplete(quest);
    }

    /// <summary>First the player sees what has reached the goal. A new level that it brought comes after the reward, which would push it away.</summary>
    protected static void OfferReward(QuestBase quest)
    {
        var filter = UIManager.Instance.UiFilter;
        filter.HoldBack(new Sequence().Wait(LookSeconds).Unscaled(), typeof(QuestCompleteWindow));
        filter.HoldBack(new Sequence().Wait(LookSeconds + LaterSeconds).Unscaled(), typeof(LevelUpScreen));
        UIManager.Instance.Show<QuestCompleteWindow>(new QuestCompleteWindowArgs(quest));
    }

    protected bool TryRemoveMission(QuestBase quest)
    {
        if (AllMissions.Find(mission => mission.ID == quest.ID) is not { } found)
        {
            Log.Error("Cant find mission to replace");
            return false;
        }
        AllMissions.Remove(found);
        found.Dispose();
        return true;
    }

    protected QuestBase? StartQuest(QuestConfig row)
    {
        var quest = AddQuestToList(row);
        if (quest != null) new AnalyticQuestStart(row.ID, row.thread).Invoke();
        return quest;
    }

    protected bool IsLive(QuestConfig row) => AllMissions.Exists(quest => quest.ID == row.ID);

    void RestoreQuests(List<QuestSaveDataBase> saves)
    {
        foreach (var save in saves)
        {
            if (QuestConfigsStorage.Instance.GetQuestById(save.QuestId) is not { } row)
            {
                Log.Warning($"Quest {save.QuestId} is not in the table any more");
                continue;
            }
            // The records are those of another place.
            if (row.lvl_id != GameLevelManager.CurLevelID)
            {
                DropAll();
                return;
            }
            AddQuestToList(row)?.LoadQuestData(save);
        }
    }

    void DropAll()
    {
        foreach (var quest in AllMissions) quest.Dispose();
        AllMissions.Clear();
    }
}
