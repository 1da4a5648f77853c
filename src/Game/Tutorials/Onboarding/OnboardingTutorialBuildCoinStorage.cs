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
        SendBuilder(Coin_storage_1, SayBeside(29)),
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
}
