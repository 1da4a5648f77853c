using static Qel.Vo.TutorialLogic.ContextTutors;

namespace Qel.Vo;

/// <summary>Knows which lesson belongs where.</summary>
public sealed class TutorialsFactory
{
    static readonly Dictionary<ContextTutors, Func<Tutorial>> _contextTutorials = new()
    {
        [FieldObjectPanel] = () => new TutorialSimpleDialog(2, 3),
        [StaticSpawnFailed] = () => new TutorialSimpleDialog(0, 7),
        [CoinsLimitReached] = () => new TutorialSimpleDialog(0, 8),
        [HealDeadLand] = () => new TutorialSimpleDialog(-1, 11),
        [CampTrailerEmpty] = () => new TutorialSimpleDialog(0, 12),
        [StonesLimitReached] = () => new TutorialSimpleDialog(0, 13),
        [BirdOnFieldLimitReachedTapOnBirdhouse] = () => new TutorialSimpleDialog(0, 15),
        [MergeFruits] = () => new TutorialSimpleDialog(10000, 7),
        [AtlantisWavePresentation] = () => new TutorialSimpleDialog(20000, 5),
        [OnboardingZone1] = () => new OnboardingTutorialZone1(),
        [OnboardingZone2] = () => new OnboardingTutorialZone2(),
        [OnboardingZone3DeadLand] = () => new OnboardingTutorialZone3DeadLand(),
        [ContextTutors.OnboardingMarketPresentation] = () => new OnboardingMarketPresentation(),
        [OnboardingBirdManager] = () => new OnboardingTutorialBirdManager(),
        [OnboardingBuildCoinStorage] = () => new OnboardingTutorialBuildCoinStorage(),
        [OnboardingCampNest] = () => new OnboardingTutorialCampNest(),
        [OnboardingPlayLevelPresentation] = () => new OnboardingTutorialPlayLevelPresentation(),
        [OnboardingLevelPlayWindowButtonPresentation] = () => new OnboardingTutorialLevelPlayWindowCampButtonPresentation(),
        [OnboardingCampTrailer] = () => new OnboardingTutorialCampTrailer(),
        [OnboardingDailyTrade] = () => new OnboardingTutorialDailyTrade(),
        [OnboardingDailyChest] = () => new OnboardingTutorialDailyChest(),
        [OnboardingMinigamesPresentation] = () => new OnboardingTutorialMinigamesPresentation(),
        [AllBirdsAsleep] = () => new OnboardingTutorialAllBirdsSleepAfterLevels(),
        [Incubator] = () => new TutorialIncubator(),
    };

    [Inject] internal Container _diContainer = null!;

    public static bool HasContextTutorial(ContextTutors tutorial) => _contextTutorials.ContainsKey(tutorial);

    public Tutorial? GetLevelTutorial(int levelId, TutorialType type) => null;

    /// <summary>A new one each time; none for lessons that nobody has written.</summary>
    public Tutorial? GetContextTutorial(ContextTutors tutorial)
    {
        if (!_contextTutorials.TryGetValue(tutorial, out var make)) return null;
        var made = Filled(make());
        made.Lesson = tutorial;
        return made;
    }

    public T CreateTutorialInstance<T>() where T : Tutorial, new() => Filled(new T());

    T Filled<T>(T tutorial) where T : Tutorial
    {
        _diContainer.Inject(tutorial);
        return tutorial;
    }
}
