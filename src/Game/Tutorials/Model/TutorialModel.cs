namespace Qel.Vo.Data;

[Serializable]
public sealed class TutorialModel : IPlayerModel
{
    static readonly ContextTutors[] _onboarding =
    [
        ContextTutors.OnboardingZone1, ContextTutors.AllBirdsAsleep, ContextTutors.OnboardingCampTrailer, ContextTutors.OnboardingBirdManager, ContextTutors.OnboardingZone2,
        ContextTutors.OnboardingZone3DeadLand, ContextTutors.OnboardingBuildCoinStorage, ContextTutors.OnboardingPlayLevelPresentation, ContextTutors.OnboardingMarketPresentation,
        ContextTutors.OnboardingMinigamesPresentation, ContextTutors.OnboardingDailyTrade, ContextTutors.OnboardingDailyChest, ContextTutors.OnboardingCampNest,
        ContextTutors.OnboardingLevelPlayWindowButtonPresentation,
    ];

    public const int AtlantisHideTradeWindowConditionCount = 2;

    List<ContextTutors> _tutorsData = [];
    public List<int> MainTutorialDoneLevels = [];
    int _lastAdvertisingShowedTimestamp;
    AnimalFieldLimitTutorialData? _animalFieldLimitData;
    List<ActorStaticType> _firstActorSpawnedTutor = [];
    bool _isOnboardingSkipped;
    int _atlantisTradeWindowHideCount;
    List<ContextTutors> _halfDoneTutors = [];

    public int LastAdvertisingShowedTimestamp => _lastAdvertisingShowedTimestamp;
    public AnimalFieldLimitTutorialData AnimalFieldLimitData => _animalFieldLimitData ??= new();
    public List<ActorStaticType> FirstActorSpawnedTutor => _firstActorSpawnedTutor;
    public bool IsOnboardingSkipped => _isOnboardingSkipped;
    public bool IsAtlantisHideTradeWindowsTutorialCondition => _atlantisTradeWindowHideCount >= AtlantisHideTradeWindowConditionCount;

    /// <summary>For players who started before there was an onboarding: marks all of it as completed.</summary>
    public static void SkipOnboarding(PlayerProfile profile)
    {
        var lessons = profile.TutorialModel;
        foreach (var lesson in _onboarding) lessons.SetTutorCompleted(lesson);
        lessons._isOnboardingSkipped = true;
    }

    /// <summary>Marks all tutorials as completed, so that none starts.</summary>
    internal void LearnAll()
    {
        LearnFirstSteps();
        foreach (var lesson in Enum.GetValues<ContextTutors>()) SetTutorCompleted(lesson);
        _firstActorSpawnedTutor = [.. Enum.GetValues<ActorStaticType>()];
        AnimalFieldLimitData.Learn();
    }

    /// <summary>Marks the onboarding and the first tutorials as completed. Later ones still start.</summary>
    internal void LearnFirstSteps()
    {
        ContextTutors[] others = [ContextTutors.HealDeadLand, ContextTutors.CampAutoMergeButtonPresentation, ContextTutors.Incubator, ContextTutors.LibraryGifts];
        foreach (var lesson in _onboarding.Concat(others)) SetTutorCompleted(lesson);
        foreach (var lesson in Enum.GetValues<ContextTutors>())
            if (lesson is >= ContextTutors.NewIngameActivity and <= ContextTutors.MadagascarActivityFirstTrade or >= ContextTutors.NewAtlantisActivity and <= ContextTutors.AtlantisResourcesAdded) SetTutorCompleted(lesson);
        MainTutorialDoneLevels = [.. LevelTutorials.All.Select(lesson => lesson.LevelId)];
    }

    public void Init(bool isNewCreatedObject) { }

    public void Dispose() { }

    /// <summary>True when the tutorial was not completed before.</summary>
    public bool SetTutorCompleted(ContextTutors tutor)
    {
        _halfDoneTutors.Remove(tutor);
        if (IsContextTutorDone(tutor)) return false;
        _tutorsData.Add(tutor);
        new ContextTutorialComplete(tutor).Invoke();
        return true;
    }

    /// <summary>Marks the tutorial as completed although it goes on. It comes again if the player leaves before its end.</summary>
    internal void SetTutorHalfDone(ContextTutors tutor)
    {
        if (SetTutorCompleted(tutor)) _halfDoneTutors.Add(tutor);
    }

    /// <summary>True when the player has left after SetTutorHalfDone.</summary>
    internal bool IsTutorHalfDone(ContextTutors tutor) => _halfDoneTutors.Contains(tutor);

    public bool IsContextTutorDone(ContextTutors tutor) => _tutorsData.Contains(tutor);

    public bool IsMainTutorDone(int levelId) => MainTutorialDoneLevels.Contains(levelId);

    public void OnAdvertisingShowed() => _lastAdvertisingShowedTimestamp = TimeController.Timestamp;

    /// <summary>False when an ad tutorial was shown a short time ago, or when no ad may be shown.</summary>
    public bool CanShowAdTutorial() =>
        TimeController.Timestamp - _lastAdvertisingShowedTimestamp >= (GeneralConfigStorage.Instance.GetGeneralParam("tutorial_advertising_delay_global")?.FloatValue ?? 0)
        && PlayerProfile.Instance.AdModel.CanShowAd(AdViewType.AdButton);

    public void UpdateAtlantisHideTradeWindowCount() => _atlantisTradeWindowHideCount++;
}
