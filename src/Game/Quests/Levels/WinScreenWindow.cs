namespace Qel.Vo;

/// <summary>Announces the win of a level. Continues by itself after a while.</summary>
[Window("Ui/WinScreenWindow", WindowType.Window, 0)]
public sealed partial class WinScreenWindow : Window
{
    const float SoundDelay = 1, WaitForExitDuration = 7;
    const float PanelHeight = 408;

    [Inject] internal QuestModuleBase _questModule = null!;

    static bool IsChallenge => PlayerProfile.Instance.LevelsModel.IsStillChallenge(GameLevelManager.CurLevelID);

    public override void UpdateWindow()
    {
        // Locks the field until the next scene, since actions here no longer count.
        GameplayLockController.ActivateLock(GameLock.Gameplay);
        GameplayLockController.ActivateLock(GameLock.AnimationOnField);
        LevelLoadingScreen.Instance?.UnlockScreen(true);
        Run(WinSoundWithDelay(SoundDelay));
        _starsHolder.Object.Active = _questModule.HasSideQuest;
        _starsHolder.ShowStars(CalculateStarsCount());
        ShowSideQuests();
        if (!LevelSettingsStorage.Instance.Exists(GameLevelManager.CurLevelID + 1)) _title.Content = Localization.Translate("[win_soon_title]");
        ShowGoals([.. _questModule.AllMissions.Where(quest => quest is { IsTimer: false, QuestConfig.is_win_condition: true })]);
    }

    public int CalculateStarsCount() => IsChallenge ? 1 : _questModule.AllMissions.Count(quest => quest is { QuestConfig.is_win_condition: false, IsComplete: true });

    // Shows beside each side quest whether it gave its star.
    void ShowSideQuests()
    {
        foreach (var quest in _questModule.AllMissions.Where(quest => quest is { IsTimer: false, QuestConfig.is_win_condition: false })) _sideQuests.GetNext().Show(quest);
        _sideQuests.DeactNonActive();
        _sideQuests.Parent.Active = _questModule.HasSideQuest;
        SetPaperHeight(_panel, PanelHeight + (_questModule.HasSideQuest ? SideQuestStar.Size : 0));
    }

    void ShowGoals(QuestBase[] goals)
    {
        _goal.Object.Active = goals.Length == 1;
        if (_goal.Object.Active) _goal.SetMission(goals[0]);
        else foreach (var quest in goals) _severalGoals.GetNext().SetMission(quest);
        _severalGoals.DeactNonActive();
    }

    protected override void OnCreated() => _resume.Click += OnResumePressed;

    protected internal override Standstill Stops => Standstill.Gameplay;

    protected override void OnEnabled() => Run(AutoSkipRoutine());

    IEnumerator<Wait> WinSoundWithDelay(float delay)
    {
        yield return Wait.RealSeconds(delay);
        (IsChallenge ? GlobalEnums.OneShotSoundType.ChallengeWin : GlobalEnums.OneShotSoundType.LevelWin).Play();
    }

    IEnumerator<Wait> AutoSkipRoutine()
    {
        yield return Wait.Seconds(WaitForExitDuration);
        OnResumePressed();
    }

    void OnResumePressed()
    {
        if (!IsShown || UIManager.Instance.Stack.IsBusy()) return;
        if (IsChallenge) UIManager.Instance.Show<ChallengeRewardWindow>();
        else UIManager.Instance.Show<RewardWindow>();
        UIManager.Instance.Hide<WinScreenWindow>();
    }
}
