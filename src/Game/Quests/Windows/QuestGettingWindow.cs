namespace Qel.Vo;

/// <summary>Presents new goals. They fly to their buttons when it closes.</summary>
[Window("Prefabs/UI/Windows/Quest/QuestGettingWindow", WindowType.Window, 0)]
public sealed partial class QuestGettingWindow : Window
{
    public override void UpdateWindow()
    {
        LevelLoadingScreen.Instance?.UnlockScreen(true);
        TimeController.PauseTime();
        var (missions, isOngoing) = (QuestGettingWindowArgs)Arguments!;
        var isHome = GameLevelManager.IsCampOrInGameActivity();
        foreach (var quest in missions.Where(quest => !quest.IsTimer && (isHome || quest.QuestConfig.is_win_condition))) _questPreviewItemsPool.GetNext().Init(quest);
        _questPreviewItemsPool.DeactNonActive();
        _titleText.Content = Localization.Translate(isOngoing || GameLevelManager.IsCamp() ? "[new_quest]" : "[level_quest]");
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
        TimeController.ResumeTime();
    }

    protected override void OnCreated() => _buttonHide.Click += OnHidePressed;

    protected override void OnEnabled() => GameplayLockController.ActivateLock(GameLock.AnimationOnField);

    protected override void OnDisabled()
    {
        GameplayLockController.RemoveLock(GameLock.AnimationOnField);
        TimeController.ResumeTime();
    }
}
