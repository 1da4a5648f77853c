namespace Qel.Vo;

/// <summary>A tutorial about things on the field. Its steps depend on what is there, so it can be interrupted at any time.</summary>
public abstract class FieldTutorial : Tutorial
{
    protected const float LookSeconds = .5f;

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

    /// <summary>All things of these types that can be used now.</summary>
    protected IEnumerable<ActorStatic> Things(params ActorStaticType[] types) =>
        Actors.StaticActors.Where(thing => thing.Data?.CurType is ActorStaticType type && types.Contains(type) && thing.IsAvailableToAction());

    /// <summary>All birds or other moving things of a type.</summary>
    protected IEnumerable<ActorDynamic> Moving(ActorDynamicType type) => Actors.DynamicActors.Where(actor => type.Equals(actor.Data?.CurType));

    protected IEnumerable<ActorAnimal> Birds() => Actors.DynamicActors.OfType<ActorAnimal>();

    /// <summary>Leaves out things that already have an arrow because they are new, and things whose arrow would cover such an arrow or a question.</summary>
    protected Func<IEnumerable<T>> Unmarked<T>(Func<IEnumerable<T>> things) where T : Actor =>
        () => things().Where(thing => !_fieldHudContainer.TargetHaveAnyHud(thing) && !_fieldHudContainer.IsArrowNear(thing.HudItemWorldPosition));

    /// <summary>Lights a thing on the field, if it is there, during a dialog.</summary>
    protected TutorialChain Present(Func<Component?> thing, TutorialDialogSequence words)
    {
        // Keeps the same thing lit even when the search would now find another one or none.
        Component? chosen = null;
        return Together(LookAtThing(Chosen), If(() => Chosen() != null, Light(Chosen)), words);

        Component? Chosen() => chosen.IsAlive() ? chosen : chosen = thing();
    }

    /// <summary>Moves the camera to a thing and lets the player use it.</summary>
    protected TutorialChain Use(Func<Actor?> thing, string? step = null) => Together(LookAtThing(thing), Press(thing, () =>
    {
        var used = thing();
        _tutorialController.NextStep();
        used?.OnTapAction();
    }, step: step));

    /// <summary>Whether the player can pay for the building.</summary>
    internal static bool CanBuy(ActorStaticType building) =>
        ShopConfigsStorage.Instance.GetItemsByType(ShopItemConfig.ItemType.buildings)?.Find(row => building.Equals(row.GetGoods())) is { } row && PlayerProfile.Instance.ResourcesModel[row.currency] >= row.TotalPrice;

    /// <summary>Lets the player buy a building in the shop, and closes the shop.</summary>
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

    /// <summary>Lights the whole card of the shop, so that it can be read, while the wing points to its button.</summary>
    protected TutorialChain PressCard(Func<ShopWindowCardUnlocked?> card, Action onClick, string? step = null) =>
        Together(Pressable(card, onClick, step), new TutorialFingerTapStep(() => card()?.BuyButton, false));

    protected ActorConstruction? Site(ActorStaticType building) => Actors.StaticActors.OfType<ActorConstruction>().FirstOrDefault(site => site.SiteData.ConstructingBuilding == building && site.IsAvailableToAction());

    /// <summary>Lets the player call a bird to a construction site, if there is one.</summary>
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

    /// <summary>Lets the player press a button.</summary>
    protected TutorialChain Click(Func<Button?> button, string? step = null) => Press(button, () =>
    {
        var pressed = button();
        _tutorialController.NextStep();
        pressed?.Press();
    }, step: step);

    // When no bird is free, wakes or refreshes one, so that the player does not have to wait.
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
