namespace Qel.Vo;

/// <summary>A regular level: its lessons, its goals, and a save as soon as one can play.</summary>
public sealed class LevelContext : GameSceneContext
{
    [Inject] TutorialsFactory _tutorialsFactory = null!;
    [Inject] SaveListenerBase _saveListener = null!;
    Tutorial? _mainTutorial, _contextTutorial;

    [Inject] public IPlaygroundLayersContainer Core { get; internal set; } = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        EventObserversDisposer.BindGameEventObserver<OnLevelLoaded>(this, _ =>
        {
            InitLevelTutorial(GameLevelManager.CurLevelID);
            if (GameLevelManager.GetPlayerLevelData() is { } level) level.IsEnterOnLevel = true;
        });
        EventObserversDisposer.BindGameEventObserver<TutorialEndEvent>(this, e =>
        {
            if (e.TutorialType == TutorialType.Main) SetMainTutorialDone();
        });
    }

    protected override void OnLevelPlayableEvent(LevelBecamePlayableEvent e)
    {
        base.OnLevelPlayableEvent(e);
        _saveListener.StartSaveProcess(true).Forget();
        TutorialManager.StartTutorial(_mainTutorial);
        TutorialManager.StartTutorial(_contextTutorial);
    }

    static void SetMainTutorialDone()
    {
        var done = PlayerProfile.Instance.TutorialModel.MainTutorialDoneLevels;
        if (!done.Contains(GameLevelManager.CurLevelID)) done.Add(GameLevelManager.CurLevelID);
    }

    void InitLevelTutorial(int levelId)
    {
        _mainTutorial = _tutorialsFactory.GetLevelTutorial(levelId, TutorialType.Main);
        _contextTutorial = _tutorialsFactory.GetLevelTutorial(levelId, TutorialType.Context);
        // The first level always shows how it goes.
        if (levelId != 1)
        {
            if (PlayerProfile.Instance.LevelsModel.GetLevelData(levelId) is { IsWisited: true }) SetMainTutorialDone();
            if (PlayerProfile.Instance.TutorialModel.IsMainTutorDone(levelId)) _mainTutorial = null;
        }
        new LevelTutorialConfiguratedEvent(_tutorialsFactory.GetLevelTutorial(levelId, TutorialType.TV)).Invoke();
    }
}
