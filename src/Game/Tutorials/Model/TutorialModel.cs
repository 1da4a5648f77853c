namespace Qel.Vo.Data;

[Serializable]
public sealed class TutorialModel : IPlayerModel
{
    public const int AtlantisHideTradeWindowConditionCount = 2;

    List<ContextTutors> _tutorsData = [];
    public List<int> MainTutorialDoneLevels = [];
    int _lastAdvertisingShowedTimestamp;
    AnimalFieldLimitTutorialData? _animalFieldLimitData;
    List<ActorStaticType> _firstActorSpawnedTutor = [];
    bool _isOnboardingSkipped;
    int _atlantisTradeWindowHideCount;

    public int LastAdvertisingShowedTimestamp => _lastAdvertisingShowedTimestamp;
    public AnimalFieldLimitTutorialData AnimalFieldLimitData => _animalFieldLimitData ??= new();
    public List<ActorStaticType> FirstActorSpawnedTutor => _firstActorSpawnedTutor;
    public bool IsOnboardingSkipped => _isOnboardingSkipped;
    public bool IsAtlantisHideTradeWindowsTutorialCondition => _atlantisTradeWindowHideCount >= AtlantisHideTradeWindowConditionCount;

    public static void SkipOnboarding(PlayerProfile profile) { }

    public void Init(bool isNewCreatedObject) { }

    public void Dispose() { }

    /// <summary>True when it was not completed before.</summary>
    public bool SetTutorCompleted(ContextTutors tutor)
    {
        if (IsContextTutorDone(tutor)) return false;
        _tutorsData.Add(tutor);
        new ContextTutorialComplete(tutor).Invoke();
        return true;
    }

    public bool IsContextTutorDone(ContextTutors tutor) => _tutorsData.Contains(tutor);

    public bool IsMainTutorDone(int levelId) => MainTutorialDoneLevels.Contains(levelId);

    public void OnAdvertisingShowed() { }

    public bool CanShowAdTutorial() => default;

    public void UpdateAtlantisHideTradeWindowCount() { }
}
