using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>A fat purse pays for a place where more coins fit, and a bird builds it.</summary>
public sealed class OnboardingTutorialBuildCoinStorage : OnboardingTutorial
{
    internal const int Zone = 4;

    [Inject] internal RateUsWindowController _rateUsWindowController = null!;

    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Opened<GameSceneUI>(),
        If(() => Purse(Actors) != null, Together(Use(() => Purse(Actors)), SayBeside(27))),
        .. IsBegun ? (TutorialStepBase[])[] : [Say(28), .. Buy(Coin_storage_1)],
        If(() => Site() != null, Together(LookAtThing(Site), Press(Site, Build, isTwice: true), SayBeside(29))),
        // Whoever is asked how he likes it here has his Piggy Bank by then.
        Until(() => Site() == null),
    ];

    bool IsBegun => Site() != null || Things(Coin_storage_1).Any();

    /// <summary>The purse pays for it, or what the player has.</summary>
    internal static bool CanPay(ActorsLayer actors) => Purse(actors) != null || CanBuy(Coin_storage_1);

    public override void OnLearned()
    {
        FillEnergy(ContextTutors.AllBirdsAsleep);
        base.OnLearned();
        _rateUsWindowController.TryShowRateUs();
    }

    static ActorStatic? Purse(ActorsLayer actors) => actors.StaticActors.Find(thing => thing.Data!.IsCurType(Coin_5) && thing.IsAvailableToAction());

    ActorConstruction? Site() => Site(Coin_storage_1);

    void Build()
    {
        var site = Site();
        _tutorialController.NextStep();
        if (site?.CurrentTileData is not { } tile) return;
        if (BaseAnimalController.Instance?.TryToInteractWithSpecificTile(tile) != true) Rouse(tile);
        site.OnActorDoubleTap(true);
    }

    // Whoever calls a bird for the first time is not to wait until one has slept.
    void Rouse(TileData site)
    {
        var houses = Actors.StaticActors.OfType<ActorBirdhouse>().ToList();
        if ((Birds().FirstOrDefault(bird => houses.Exists(house => house.ContainAnimal(bird))) ?? Bird()) is not { } bird) return;
        if (houses.Find(house => house.ContainAnimal(bird)) is { } home) home.ReleaseAnimalFullRefilled(bird);
        else if (!bird.IsEnoughEnergy) bird.DataAnimal!.CurrentEnergy = bird.DataAnimal.MaxEnergy;
        bird.TargetTile = site;
        bird.AI.Switcher.SwitchToSequence(typeof(SpecificBuildingBehaviours), true);
    }
}
