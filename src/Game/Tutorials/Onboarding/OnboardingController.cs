namespace Qel.Vo;

/// <summary>What a new player can do already.</summary>
public sealed partial class OnboardingController : IDisposable
{
    const int LastOnboardingLevel = 3, CRYSTAL_BUY_REQUIRED_ANIMAL_POWER = 5;

    [Inject] internal TutorialManager _tutorialManager = null!;

    public static bool IsExperienceAvailable => IsSkipped || IsOpened(3);
    public static bool IsInfoAvailable => IsSkipped || IsOpened(3);
    public static bool IsCampButtonAvailable => IsSkipped || CurrentLevel > 3;
    public static bool IsFluffAvailbale => true;
    public static bool IsTradeAvailable => IsSkipped || CurrentLevel > 4;
    public static bool IsDailyShopAvailable => IsSkipped || CurrentLevel > 7;
    public static bool IsCrystalBuyAvailable => PlayerProfile.Instance.CampModel.BirdPointModel.BirdPoints >= CRYSTAL_BUY_REQUIRED_ANIMAL_POWER;
    public static bool IsMinigamesAvailable => PlayerProfile.Instance.CampModel.BirdPointModel.MaxBirdPower >= GeneralConfigStorage.Instance.GetGeneralParam("open_minigames_animal_power");
    public static bool IsEnergyRestoreAvailable => IsLearned(ContextTutors.AllBirdsAsleep) || IsLearned(ContextTutors.OnboardingBuildCoinStorage);
    public static bool IsSellButtonAvailable => IsLearned(ContextTutors.OnboardingBirdManager);

    public bool IsUnlockAreaButtonAvailable => IsLearned(ContextTutors.OnboardingBirdManager);
    public bool CanShowUnlockButtonArrow => default;

    static bool IsSkipped => PlayerProfile.Instance.TutorialModel.IsOnboardingSkipped;
    static int CurrentLevel => PlayerProfile.Instance.LevelsModel.CurrentLevel;

    public void LevelOnboardingConfigurate() { }

    /// <summary>When its turn has come, and only once.</summary>
    public bool TryStartOnboardingTutorial(ContextTutors tutor)
    {
        if (IsSkipped || IsLearned(tutor)) return false;
        _tutorialManager.StartTutorial(tutor);
        return true;
    }

    public void CampOnboardingConfigurate()
    {
        EventObserversDisposer.BindGameEventObserver<ZoneOpenedEvent>(this, _ =>
        {
            new OnboardingUIConditionUpdateEvent(false).Invoke();
            TeachNext();
        });
        EventObserversDisposer.BindGameEventObserver<ContextTutorialComplete>(this, e =>
        {
            if (e.ContextTutor == ContextTutors.OnboardingZone3DeadLand) TeachNext();
        });
        TeachNext();
    }

    public void InitCameraPosition(CameraAnimationBehaviour camera) { }

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    /// <summary>What the first levels cost together, from one of them on; −1 is the player's own.</summary>
    public static int CalculateOnboardingLevelEnergyCount(int levelFrom)
    {
        var sum = 0;
        for (var level = levelFrom == -1 ? CurrentLevel : levelFrom; level <= LastOnboardingLevel; level++) sum += LevelSettingsStorage.Instance.GetEnergyCost(level);
        return sum;
    }

    /// <summary>Whoever does not know levels yet is not asked for crystals there.</summary>
    public static void ValidateAllowBuyCrystalsOnLevel(IReadOnlyList<OnboardingUIConditionBase> conditions)
    {
        if (IsSkipped || IsLearned(ContextTutors.OnboardingLevelPlayWindowButtonPresentation)) return;
        foreach (var condition in conditions)
        {
            condition.UpdateUIElementState(false);
            condition.Remove();
        }
    }

    // Whoever has opened the land that a lesson leads to knows how that is done.
    void TeachNext()
    {
        if (_tutorialManager.HaveActiveTutorial<OnboardingTutorial>()) return;
        ContextTutors[] next = !IsOpened(1) ? [ContextTutors.OnboardingZone1]
            : !IsOpened(2) ? [ContextTutors.OnboardingZone2]
            : !IsOpened(3) ? [ContextTutors.OnboardingZone3DeadLand, ContextTutors.OnboardingMarketPresentation]
            : [.. NewThings()];
        Array.Exists(next, TryStartOnboardingTutorial);
    }

    static bool IsOpened(int zone) => PlayerProfile.Instance.CampModel.OpenedTileGroups.Contains(zone);

    // As long as nothing teaches it, everybody knows it.
    internal static bool IsLearned(ContextTutors lesson) =>
        lesson != ContextTutors.Undefined && (!TutorialsFactory.HasContextTutorial(lesson) || PlayerProfile.Instance.TutorialModel.IsContextTutorDone(lesson)
            || lesson == ContextTutors.OnboardingMarketPresentation && IsOpened(3));
}
