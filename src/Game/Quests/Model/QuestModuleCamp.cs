namespace Qel.Vo.Quests;

/// <summary>The quests of the camp. A thread of quests starts when its condition is met.</summary>
public sealed class QuestModuleCamp : QuestModuleWithSilent
{
    const int FirstQuestsZone = 3;

    readonly List<QuestThreadCondition> _questThreadConditions = [new QuestThreadConditionZone(QuestBase.MainQuestThread, FirstQuestsZone)];
    readonly HashSet<int> _activeThreads = [];
    QuestButtonsContainer? _questButtonsContainer;

    public QuestModuleCamp(List<int> completedQuestsList) : base(completedQuestsList) { }

    bool IsMainThreadFinished => !Table.GetLevelThreads(Place).Contains(QuestBase.MainQuestThread)
        || CompletedQuestsList.Contains(Table.GetLevelThreadQuests(Place, QuestBase.MainQuestThread)[^1].ID);

    public override void GenerateQuests()
    {
        if (IsMainThreadFinished) return;
        foreach (var save in GameLevelManager.GetPlayerLevelData()?.PlayerLevelQuestData?.QuestSaves ?? [])
            if (Table.GetQuestById(save.QuestId) is { } row) _activeThreads.Add(row.thread);
        base.GenerateQuests();
        foreach (var condition in _questThreadConditions) condition.Configurate(this);
        QuestConditionReached(false);
    }

    public override QuestBase? AddQuestToList(QuestConfig quest) => _activeThreads.Contains(quest.thread) ? base.AddQuestToList(quest) : null;

    public override void CreateButtons(QuestButtonsContainer? questButtonsContainer)
    {
        _questButtonsContainer = questButtonsContainer;
        base.CreateButtons(questButtonsContainer);
    }

    public override void GenerateNewQuests()
    {
        foreach (var condition in _questThreadConditions)
            if (!_activeThreads.Contains(condition.ThreadId) && condition.IsReached()) _activeThreads.Add(condition.ThreadId);
        foreach (var thread in _activeThreads) StartThread(thread);
    }

    /// <summary>Called when a condition of a thread may have been met.</summary>
    public void QuestConditionReached(bool isByZone)
    {
        if (PlayerProfile.Instance.TutorialModel.IsOnboardingSkipped) return;
        var before = _activeThreads.Count;
        GenerateNewQuests();
        if (_activeThreads.Count > before) CreateButtons(_questButtonsContainer);
        if (isByZone) UIManager.Instance.Show<QuestGettingWindow>(new QuestGettingWindowArgs([.. AllMissions], false));
    }
}
