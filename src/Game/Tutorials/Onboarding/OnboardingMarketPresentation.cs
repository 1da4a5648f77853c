using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>A chest pays for the first eggs from the shop, which is there from then on.</summary>
public sealed class OnboardingMarketPresentation() : OnboardingTutorial(ContextTutors.OnboardingMarketPresentation)
{
    const float FallSeconds = 1;

    static readonly Cell _chestCell = new(-1, 0);

    bool _isOpening;

    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        If(() => !IsWet(), Water(IsWet)),
        Opened<GameSceneUI>(),
        If(() => Chest() != null, Together(LookAtThing(Chest), Press(Chest, () => Use(Chest())), SayBeside(34))),
        If(() => Chest() != null, Opened<OpenChestsWindow>()),
        If(() => Chest() != null, Press(OpenButton, OpenChest)),
        If(() => _isOpening, Until(() => Bubble() != null)),
        If(() => Bubble() != null, Together(LookAtThing(Bubble), Press(Bubble, () => Use(Bubble())))),
        Pause(FallSeconds),
        If(() => Coins() != null, Together(LookAtThing(Coins), Press(Coins, () => Use(Coins())))),
        Do(ShowShop),
        Closed<IconPresentationWindow>(),
        Opened<GameSceneUI>(),
        Together(Press(ShopButton, () => Click(ShopButton())), SayBeside(36)),
        Opened<ShopWindow>(),
        Press(EggButton, BuyEgg),
    ];

    static bool IsWet() => GameLevelManager.CurrentMapData!.Tiles.FirstOrDefault(tile => tile.position == _chestCell)?.IsAlive() != false;

    ActorStatic? Chest() => Things(Chest_silver_2).FirstOrDefault();
    ActorStatic? Coins() => Things(Coin_4).FirstOrDefault();
    ActorDynamic? Bubble() => _layersContainer.ActorsLayer.DynamicActors.Find(actor => actor.Data is DynamicBubbleItemData bubble && bubble.Actors.Exists(item => item.IsCurType(Coin_4)));

    static Button? OpenButton() => Scene.First<OpenChestsWindow>()?._openButton;
    static Button? ShopButton() => Scene.First<ShopIcon>()?.Object.Find<Button>();
    static Button? EggButton() => Scene.All<ShopWindowCardUnlocked>().Find(card => goose_egg1.Equals(card.ShopItemConfig?.GetGoods()))?.BuyButton;

    void Use(Actor? thing)
    {
        _tutorialController.NextStep();
        thing?.OnTapAction();
    }

    void Click(Button? button)
    {
        _tutorialController.NextStep();
        button?.Press();
    }

    void OpenChest()
    {
        _isOpening = true;
        Click(OpenButton());
    }

    // Whoever leaves now has the button all the same.
    static void ShowShop()
    {
        PlayerProfile.Instance.TutorialModel.SetTutorCompleted(ContextTutors.OnboardingMarketPresentation);
        UIManager.Instance.Show<IconPresentationWindow>(new IconPresentationWindowArgs(IconUIType.shop_manager));
    }

    void BuyEgg()
    {
        Click(EggButton());
        UIManager.Instance.Hide<ShopWindow>();
    }
}
