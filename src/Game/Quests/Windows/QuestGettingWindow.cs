namespace Qel.Vo;

/// <summary>Presents new quests, which fly to their buttons when the window closes. In timed levels a countdown follows.</summary>
[Window("Prefabs/UI/Windows/Quest/QuestGettingWindow", WindowType.Window, 5)]
public sealed partial class QuestGettingWindow : Window
{
    const float SecondsBetweenNumbers = 1;

    IReadOnlyList<QuestBase> Missions => ((QuestGettingWindowArgs)Arguments!).Missions;
    bool HasCountdown => IsChallenge && Missions.Any(quest => quest.IsTimer);

    protected internal override Standstill Stops => Standstill.Time;

    static bool IsChallenge => PlayerProfile.Instance.LevelsModel.IsStillChallenge(GameLevelManager.CurLevelID);

    public override void UpdateWindow()
    {
        LevelLoadingScreen.Instance?.UnlockScreen(true);
        var isHome = GameLevelManager.IsCampOrInGameActivity();
        QuestBase[] goals = [.. Missions.Where(quest => !quest.IsTimer && (isHome || quest.QuestConfig.is_win_condition)).Take(IsChallenge ? 1 : int.MaxValue)];
        foreach (var quest in goals) _questPreviewItemsPool.GetNext().Init(quest);
        // Describes only a single goal. For several, the pictures are enough.
        _goalText.Content = goals is [{ } goal] ? goal.GetQuestDescription("") : "";
        if (IsChallenge) _questTimerItemsPool.GetNext().Init();
        _questPreviewItemsPool.DeactNonActive();
        _questTimerItemsPool.DeactNonActive();
        var isNew = ((QuestGettingWindowArgs)Arguments!).IsOngoing || GameLevelManager.IsCamp();
        _titleText.Content = Localization.Translate(IsChallenge ? "[challenge_quest_label]" : isNew ? "[new_quest]" : "[level_quest]");
    }

    public void OnHidePressed()
    {
        var places = new Dictionary<int, Vector3>();
        foreach (var preview in _questPreviewItemsPool.ActiveElements())
        {
            preview.StopEffect();
            places[preview.MissionID] = preview.Position;
        }
        new QuestGettingWindowClosedEvent(places).Invoke();
        UIManager.Instance.Hide();
    }

    public override void Hide(bool isClosed)
    {
        base.Hide(isClosed);
        if (isClosed && HasCountdown) CountDown();
    }

    protected override void OnCreated() => _buttonHide.Click += OnHidePressed;

    protected override void OnEnabled() => GameplayLockController.ActivateLock(GameLock.AnimationOnField);

    protected override void OnDisabled() => GameplayLockController.RemoveLock(GameLock.AnimationOnField);

    static void CountDown()
    {
        TimeController.PauseTime();
        UIManager.Instance.Show<MainInfoPanelWindow>(
            new MainPanelWindowArgs(SecondsBetweenNumbers, TimeController.ResumeTime, "3", "2", "1", Localization.Translate("[level_timer_start_label]")));
    }
}
