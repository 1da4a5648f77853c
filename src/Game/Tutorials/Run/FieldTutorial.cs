namespace Qel.Vo;

/// <summary>A lesson about things on the field. What it asks for depends on what stands there, so it can be broken off at any moment.</summary>
public abstract class FieldTutorial : Tutorial
{
    const float LookSeconds = .5f;

    [Inject] internal CameraBehaviour _cameraBehaviour = null!;
    [Inject] internal FieldHudContainer _fieldHudContainer = null!;
    [Inject] internal ICellConverter _cellConverter = null!;
    [Inject] internal IPlaygroundLayersContainer _layersContainer = null!;

    protected ActorsLayer Actors => _layersContainer.ActorsLayer;

    protected TutorialStepAction LookAt(Cell cell) => Do(() => _cameraBehaviour.FocusAtPosition(_cellConverter.CellToWorld(cell), LookSeconds, 0));

    protected TutorialStepAction LookAtThing(Func<Component?> thing) => Do(() =>
    {
        if (thing() is { } seen) _cameraBehaviour.FocusAtPosition(seen.Object.WorldPosition, LookSeconds, 0);
    });

    protected bool Stands(ActorStaticType type, params Cell[] cells) =>
        Array.TrueForAll(cells, cell => Actors.GetStaticActorAt(cell) is { } thing && thing.IsAvailableToAction() && type.Equals(thing.Data?.CurType));

    /// <summary>All things of these kinds that can be used now.</summary>
    protected IEnumerable<ActorStatic> Things(params ActorStaticType[] types) =>
        Actors.StaticActors.Where(thing => thing.Data?.CurType is ActorStaticType type && types.Contains(type) && thing.IsAvailableToAction());

    /// <summary>All birds and floating things of a kind.</summary>
    protected IEnumerable<ActorDynamic> Moving(ActorDynamicType type) => Actors.DynamicActors.Where(actor => type.Equals(actor.Data?.CurType));

    protected IEnumerable<ActorAnimal> Birds() => Actors.DynamicActors.OfType<ActorAnimal>();

    /// <summary>Without those that have an arrow already because they are new, or lie beside such a one.</summary>
    protected Func<IEnumerable<ActorStatic>> Unmarked(Func<IEnumerable<ActorStatic>> things) =>
        () => things().Where(thing => !_fieldHudContainer.TargetHaveAnyHud(thing) && !_fieldHudContainer.IsArrowNear(thing.HudItemWorldPosition));

    /// <summary>Somebody speaks about a thing of the field, which is lit if it is there.</summary>
    protected TutorialChain Present(Func<Component?> thing, TutorialDialogSequence words)
    {
        // It stays lit when what it was chosen for is over meanwhile, as when the last bird has left a house.
        Component? chosen = null;
        return Together(LookAtThing(Chosen), If(() => Chosen() != null, Light(Chosen)), words);

        Component? Chosen() => chosen.IsAlive() ? chosen : chosen = thing();
    }

    /// <summary>The player uses a thing of the field that the view goes to.</summary>
    protected TutorialChain Use(Func<Actor?> thing, string? step = null) => Together(LookAtThing(thing), Press(thing, () =>
    {
        var used = thing();
        _tutorialController.NextStep();
        used?.OnTapAction();
    }, step: step));

    /// <summary>Whether the player has enough for one more.</summary>
    internal static bool CanBuy(ActorStaticType building) =>
        ShopConfigsStorage.Instance.GetItemsByType(ShopItemConfig.ItemType.buildings)?.Find(row => building.Equals(row.GetGoods())) is { } row && PlayerProfile.Instance.ResourcesModel[row.currency] >= row.TotalPrice;

    /// <summary>The player buys something in the shop, which closes behind him.</summary>
    protected TutorialStepBase[] Buy(ActorStaticType building, string? step = null) =>
    [
        Click(TutorialTarget.ShopButton, "open_shop"),
        Opened<ShopWindow>(),
        Do(() => Scene.First<ShopWindow>()?.OnTabPressed(ShopItemConfig.ItemType.buildings)),
        PressCard(() => TutorialTarget.ShopCard(building), () =>
        {
            TutorialTarget.ShopCard(building)?.BuyButton.Press();
            _tutorialController.NextStep();
            UIManager.Instance.Hide<ShopWindow>();
        }, step),
        Opened<GameSceneUI>(),
    ];

    /// <summary>All of a card in the shop is lit, so that it can be read.</summary>
    protected TutorialChain PressCard(Func<ShopWindowCardUnlocked?> card, Action onClick, string? step = null) =>
        Together(Pressable(card, onClick, step), new TutorialFingerTapStep(() => card()?.BuyButton, false));

    /// <summary>Where birds are to build something.</summary>
    protected ActorConstruction? Site(ActorStaticType building) => Actors.StaticActors.OfType<ActorConstruction>().FirstOrDefault(site => site.SiteData.ConstructingBuilding == building && site.IsAvailableToAction());

    /// <summary>The player calls a bird to a site, if there is one.</summary>
    protected TutorialConditionalStep SendBuilder(ActorStaticType building, TutorialDialogSequence words)
    {
        return If(() => Site() != null, Together(LookAtThing(Site), Press(Site, Send, isTwice: true), words));

        ActorConstruction? Site() => this.Site(building);

        void Send()
        {
            var site = Site();
            _tutorialController.NextStep();
            if (site?.CurrentTileData is not { } tile) return;
            if (BaseAnimalController.Instance?.TryToInteractWithSpecificTile(tile) != true) Rouse(tile);
            site.OnActorDoubleTap(true);
        }
    }

    /// <summary>The player presses a button.</summary>
    protected TutorialChain Click(Func<Button?> button, string? step = null) => Press(button, () =>
    {
        var pressed = button();
        _tutorialController.NextStep();
        pressed?.Press();
    }, step: step);

    // Whoever calls a bird as he is told is not to wait until one has slept.
    void Rouse(TileData site)
    {
        var houses = Actors.StaticActors.OfType<ActorBirdhouse>().ToList();
        if ((Birds().FirstOrDefault(bird => houses.Exists(house => house.ContainAnimal(bird))) ?? Birds().FirstOrDefault()) is not { } bird) return;
        if (houses.Find(house => house.ContainAnimal(bird)) is { } home) home.ReleaseAnimalFullRefilled(bird);
        else if (!bird.IsEnoughEnergy) bird.DataAnimal!.CurrentEnergy = bird.DataAnimal.MaxEnergy;
        bird.TargetTile = site;
        bird.AI.Switcher.SwitchToSequence(typeof(SpecificBuildingBehaviours), true);
    }
}
