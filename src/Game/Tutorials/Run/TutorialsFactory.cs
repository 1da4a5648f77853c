using static Qel.Vo.TutorialLogic.ContextTutors;

namespace Qel.Vo;

/// <summary>Creates the tutorials and finds those of a level.</summary>
public sealed class TutorialsFactory
{
    static readonly Dictionary<ContextTutors, Func<Tutorial>> _contextTutorials = new()
    {
        [FieldObjectPanel] = () => new TutorialSimpleDialog(2, 3),
        [StaticSpawnFailed] = () => new TutorialSimpleDialog(0, 7, () => Scene.First<GroundLayer>()?.HasFreeAliveTiles() == false),
        [CoinsLimitReached] = () => new TutorialSimpleDialog(0, 8, () => Purse.IsStorageFull(ResourceType.MadagascarCoin)),
        [HealDeadLand] = () => new LevelTutorial_DeadLand(),
        [CampTrailerFull] = () => new FieldDialog(70, Scene.First<CampTrailer>, CampTrailer.IsMuchLeft),
        [FirstNibbler] = () => new FieldDialog(71, Scene.First<ActorBugEnemy>),
        [LibraryGifts] = () => new HudDialog(0, 72, Scene.First<DiscoveryButton>),
        [CampTrailerEmpty] = () => new TutorialSimpleDialog(0, 12),
        [StonesLimitReached] = () => new TutorialSimpleDialog(0, 13, () => Purse.IsStorageFull(GameLevelManager.IsCamp() ? ResourceType.Stone : ResourceType.MadagascarStone)),
        [BirdOnFieldLimitReachedTapOnBirdhouse] = () => new TutorialSimpleDialog(0, 15),
        [MergeFruits] = () => new TutorialSimpleDialog(10000, 7),
        [AtlantisWavePresentation] = () => new TutorialSimpleDialog(20000, 5),
        [CampOpenedTutor_Camp] = () => new TutorialSimpleDialog(0, 1),
        [CampSecondEnter] = () => new TutorialSimpleDialog(0, 5),
        [PlayCampWhileNoEnergy] = () => new HudDialog(-1, 18, Scene.First<ToCampButton>, () => Purse[ResourceType.Energy] < EnergyManager.CostOf(PlayerProfile.Instance.LevelsModel.CurrentLevel)),
        [MinigamesUnlock] = () => new HudDialog(-1, 13, Scene.First<MinigameButton>),
        [BirdhouseCramped] = () => new LevelTutorial_BirdhouseCramped(),
        [BirdhouseBuild] = () => new LevelTutorial_BuildBirdhouse(),
        [Advertising] = () => new LevelTutorial_Advertising(),
        [BirdOnFieldLimitReached] = () => new LevelTutorial_BirdLimitOnField(),
        [MinigamesPresentationTooltip] = () => new LevelTutorial_MinigameTooltip(),
        [NewIngameActivity] = () => new TutorialNewIngameActivity(16),
        [NewAtlantisActivity] = () => new TutorialNewIngameActivity(45, 46),
        [ReplayIngameActivity] = () => new TutorialNewIngameActivity(50),
        [ShowIngameActivityZone] = () => new TutorialShowIngameActivityZone(IngameActivityType.Madagascar, 17),
        [ShowAtlantisActivityZone] = () => new TutorialShowIngameActivityZone(IngameActivityType.Atlantis, 47),
        [FirstTotemExchangeAuto] = () => new FirstTotemAutoExchangeTutor(),
        [MadagascarActivityFirstTrade] = () => new TutorialSimpleDialog(0, 18, () => PlayerProfile.Instance.IngameActivityModel.CurrentIngameActivity?.IsTradeDone() == false),
        [AtlantisGiveAllItem] = () => new TutorialAtlantisAllItemGive(),
        [FirstMadagascarOpen] = () => new TutorialSimpleDialog(10000, 1),
        [AtlantisFirstOpen] = () => new TutorialAtlantisFirstOpen(),
        [MadagascarAllBirdsSleep] = () => new HudDialog(10000, 5, Scene.First<TravelButton>, AreAllBirdsAsleep),
        [AtlantisAllBirdsAsleep] = () => new HudDialog(20000, 6, Scene.First<TravelButton>, AreAllBirdsAsleep, arrowSeconds: 5),
        [MadagascarResources] = () => new HudDialog(10000, 6, Scene.First<ResourceCountersPanel>),
        [AtlantisResourcesAdded] = () => new HudDialog(20000, 7, Scene.First<ResourceCountersPanel>),
        [IngameActivityProgressTaken] = () => new TutorialActivityTypeProgressTaken(10000),
        [AtlantisProgressTaken] = () => new TutorialActivityTypeProgressTaken(20000),
        [IngameActivityCooldown] = () => new IngameActivityCooldownTutorial(),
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

    static ResourcesModel Purse => PlayerProfile.Instance.ResourcesModel;

    public static bool HasContextTutorial(ContextTutors tutorial) => _contextTutorials.ContainsKey(tutorial);

    /// <summary>Returns the same instance each time.</summary>
    public Tutorial? GetLevelTutorial(int levelId, TutorialType type) =>
        Array.Find(LevelTutorials.All, tutorial => tutorial.LevelId == levelId && tutorial.TutorialType == type) is { } found ? Filled(found) : null;

    /// <summary>Returns a new instance each time, or null when there is no such tutorial.</summary>
    public Tutorial? GetContextTutorial(ContextTutors tutorial)
    {
        if (!_contextTutorials.TryGetValue(tutorial, out var make)) return null;
        var made = Filled(make());
        made.Lesson = tutorial;
        return made;
    }

    public T CreateTutorialInstance<T>() where T : Tutorial, new() => Filled(new T());

    static bool AreAllBirdsAsleep() => BaseAnimalController.Instance?.IsAnyAnimalActive() == false;

    T Filled<T>(T tutorial) where T : Tutorial
    {
        _diContainer.Inject(tutorial);
        return tutorial;
    }
}
