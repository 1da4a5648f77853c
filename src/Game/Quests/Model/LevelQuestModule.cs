namespace Qel.Vo.Quests;

/// <summary>The quests of a regular level. It is won when all its goals are completed.</summary>
public sealed class LevelQuestModule(Container container) : QuestModuleBase
{
    [Inject] internal SaveListenerBase _saveListener = null!;
    [Inject] internal TutorialManager _tutorialManager = null!;

    readonly HashSet<int> _completeOnLoad = [];
    bool _isPlayable;
    Routine? _ending;

    public bool IsWon { get; private set; }

    /// <summary>True from the win until the player has taken the prizes.</summary>
    internal bool ArePrizesDue => IsWon && !PlayerProfile.Instance.LevelsModel.IsLevelCompleted(Level);

    public LevelWinProcess LevelWinProcess => field ??= container.New<LevelWinProcess>();

    static int Level => GameLevelManager.CurLevelID;
    static bool IsChallenge => PlayerProfile.Instance.LevelsModel.IsStillChallenge(Level);
    IEnumerable<QuestBase> Goals => AllMissions.Where(quest => quest.QuestConfig.is_win_condition && !quest.IsTimer);

    /// <summary>Stops the end of the level too, when the player leaves during it.</summary>
    public override void Dispose()
    {
        _ending?.Stop();
        base.Dispose();
    }

    public override void GenerateQuests()
    {
        CheatsWindow.AddButton("Win Cur Level", ReachFirstGoal);
        new AnalyticEventLevelStarted { LevelID = Level }.Invoke();
        this.On<LevelBecamePlayableEvent>(_ => _isPlayable = true);
        // Marks the quests as presented, so that they are not shown again when the level is continued.
        this.On<QuestGettingWindowClosedEvent>(_ => GameLevelManager.GetPlayerLevelData()?.IsWisited = true);
        GenerateQuestsForLevelWtihThread();
        (HasSideQuest, HasTimer) = (AllMissions.Exists(quest => quest is { QuestConfig.is_win_condition: false, IsTimer: false }), AllMissions.Exists(quest => quest.IsTimer));
        _completeOnLoad.UnionWith(AllMissions.Where(quest => quest is { IsComplete: true, IsTimer: false }).Select(quest => quest.ID));
        UIManager.Instance.GetWindow<GameSceneUI>().ShowQuests();
        if (!IsChallenge) ShowQuestWindow();
    }

    public override void GenerateNewQuests()
    {
        foreach (var row in QuestConfigsStorage.Instance.GetAllLevelQuests(Level))
            if ((row.is_win_condition || row.cond == GlobalEnums.Conditions.time == IsChallenge) && !IsLive(row)) StartQuest(row);
    }

    public override void CreateButtons(QuestButtonsContainer? questButtonsContainer)
    {
        AllMissions.Sort((one, other) => Order(one.QuestConfig).CompareTo(Order(other.QuestConfig)));
        questButtonsContainer?.UpdateButtons(AllMissions);

        // Puts the goals first in each thread.
        static (int, bool, int) Order(QuestConfig row) => (row.thread, !row.is_win_condition, row.is_win_condition ? row.condition_value : 0);
    }

    public override void ProcessComplete(QuestBase quest)
    {
        if (_completeOnLoad.Contains(quest.ID) || quest.QuestSave.IsRewarded) return;
        if (!quest.QuestConfig.is_win_condition) OfferReward(quest);
        if (quest.IsTimer) Scene.First<CountdownTimeItem>()?.Stop();
        else OnMissionComplete(quest);
    }

    /// <summary>Keeps the quest with a tick, and saves that its reward was given.</summary>
    public override void ReplaceMission(QuestBase questToRemove)
    {
        questToRemove.QuestSave.IsRewarded = true;
        _saveListener.StartSaveProcess(false).Forget();
    }

    void ShowQuestWindow()
    {
        if (GameLevelManager.GetPlayerLevelData() is { IsWisited: true }) new QuestGettingWindowClosedEvent(null).Invoke();
        else if (Level != 1) UIManager.Instance.Show<QuestGettingWindow>(new QuestGettingWindowArgs([.. AllMissions], false));
    }

    void OnMissionComplete(QuestBase quest)
    {
        (IsChallenge ? GlobalEnums.OneShotSoundType.challenge_complete : GlobalEnums.OneShotSoundType.quest_complete).Play();
        new AnalyticQuestCompleteEvent(quest.ID, quest.QuestConfig.thread).Invoke();
        new OnQuestProgressEvent(quest.ID, true).Invoke();
        if (quest.QuestConfig.is_win_condition && !IsWon && Goals.All(goal => goal.IsComplete)) Win(quest);
    }

    void Win(QuestBase lastGoal)
    {
        IsWon = true;
        CloseWaysOut();
        _tutorialManager.Dispose();
        new OnLevelCompleteEvent { Quest = lastGoal }.Invoke();
        _ending = SceneContext.CurSceneContext?.Run(EndLevel());
    }

    // A won level can no longer be lost, left or begun anew, even if the player was being asked about it.
    static void CloseWaysOut()
    {
        UIManager.Instance.Hide<LoseScreenWindow>();
        UIManager.Instance.Hide<MenuWindow>();
        UIManager.Instance.Hide<ApproveResetWindow>();
        UIManager.Instance.Hide<GeneralTwoButtonPopup>();
    }

    // Waits for open rewards, since the end of the level closes all windows.
    IEnumerator<Wait> EndLevel()
    {
        yield return Wait.Until(() => _isPlayable && !IsOpen<QuestCompleteWindow>() && !IsOpen<QuestGettingWindow>());
        yield return Wait.For(LevelWinProcess.StartWinProcess(true));

        static bool IsOpen<T>() where T : Window => UIManager.Instance.IsWindowActiveOrBuffered<T>(checkPending: true);
    }

    void ReachFirstGoal()
    {
        if (Goals.FirstOrDefault() is { } goal) goal.AddProgress(goal.NeedProgress - goal.CurProgress);
    }
}
