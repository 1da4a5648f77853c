namespace Qel.Vo;

/// <summary>Decides when to ask for a rating: at a few moments, at most once a day, and never again after an answer.</summary>
public sealed class RateUsWindowController : IDisposable
{
    const string FirstShowTutorState = "rate_us_first_show_tutorial_state", AnimalPowerTriggers = "rate_use_show_animal_triggers", LevelCompleteTriggers = "rate_use_show_level_triggers";

    // False until the player has come back to the camp in this run, so that nobody is asked right after the start.
    static bool _allowReturnToCamp;

    IRateUsCondition? _curActiveCond;

    [Inject] internal TutorialManager _tutorialManager = null!;

    static RateUsModel Model => PlayerProfile.Instance.RateUsModel;

    bool IsLockedByTutorial => _tutorialManager.IsAnyTutorialNow && !(_curActiveCond is RateUsTutorialCondition && _tutorialManager.HaveActiveTutorial<OnboardingTutorialBuildCoinStorage>());

    public void Configurate()
    {
        this.On<BirdPointUpdateEvent>(_ => TryShowRateUs());
        _curActiveCond = CreateCurRateUsCondition();
    }

    public void UpdateAllowReturnToCamp()
    {
        _allowReturnToCamp = true;
        _curActiveCond = CreateCurRateUsCondition();
    }

    public void TryShowRateUs()
    {
        if (_curActiveCond?.IsReached() != true || IsLockedByTutorial || Model.IsRated || Model.SkipPlayDay >= PlayerProfile.Instance.StatisticsModel.PlayDay) return;
        var windows = UIManager.Instance;
        // Under a window with a higher priority, the question would come as a surprise when that one closes. On top may be its popup, which has no priority.
        if (windows.GetTopWindow()?.Priority >= RateUsWindow.OwnPriority || windows.Stack.CurrentWindow?.Priority >= RateUsWindow.OwnPriority) return;
        windows.Show<RateUsWindow>();
        _curActiveCond = null;
    }

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    static IRateUsCondition? CreateCurRateUsCondition()
    {
        if (!_allowReturnToCamp) return null;
        var asked = Model.ShowedCount;
        if (asked == 0 && FirebaseConfigs.GetConfig(FirstShowTutorState).BooleanValue) return new RateUsTutorialCondition(ContextTutors.OnboardingBuildCoinStorage);
        var (levels, points) = (Triggers(LevelCompleteTriggers), Triggers(AnimalPowerTriggers));
        return asked < Math.Min(levels.Count, points.Count) ? new RateUsSimpleCondition(levels[asked], points[asked]) : null;
    }

    static List<int> Triggers(string name) => GeneralConfigStorage.Instance.GetGeneralParam(name)?.IntArrayValue ?? [];
}
