namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Controls one bird. It chooses work by itself, or carries out an order of the player.</summary>
public sealed class AnimalAI : Component, IFrame
{
    const float RestoredDropSpeed = 3;

    /// <summary>The point at the beak where a carried item hangs.</summary>
    internal SceneObject _itemSpawnTransform = null!;
    BaseTreeBuilder? _treeBuilder;
    BehaviourStopHandler _behaviourStopHandler = null!;
    bool _aiWaitForRestoreDrop, _isWaitingForTurn;

    [Inject] public IPlaygroundLayersContainer PlaygroundLayers { get; internal set; } = null!;
    [Inject] public ICellConverter CellConverter { get; internal set; } = null!;
    [Inject] public AnimalFieldLimitManager? AnimalFieldLimitManager { get; internal set; }

    public ActorAnimal Actor { get; private set; } = null!;
    public BehaviourSwitcher Switcher { get; private set; } = null!;
    public BaseInputHandler InputHandler { get; private set; } = null!;
    public AnimalEnergyHandler EnergyHandler { get; private set; } = null!;
    public AnimalPriorityAi PriorityAi { get; private set; } = null!;
    public SceneObject ItemSpawnTransform => _itemSpawnTransform;

    /// <summary>True when the last behaviour has ended and the bird may choose the next one.</summary>
    bool IsUndecided =>
        !Actor.IsUserInteracted && !TimeController.IsGameplayPaused && !_aiWaitForRestoreDrop && Switcher.DoTicks && !Actor.IsOnSpawnLock
        && Actor.CurrentBehaviour is not { State: NodeStates.RUNNING };

    /// <summary>Called each time the bird gets its data.</summary>
    public void Configurate()
    {
        Forget();
        Actor = Object.Get<ActorAnimal>();
        PriorityAi = new(PlaygroundLayers, this);
        EnergyHandler = new(Actor.DataAnimal!);
        _treeBuilder = GameLevelManager.IsCampOrInGameActivity() ? new CampTreeBuilder(Actor, AnimalFieldLimitManager) : new LevelTreeBuilder(Actor);
        Switcher = new(Actor, _treeBuilder);
        InputHandler = new(Actor, Switcher);
        _behaviourStopHandler = new(Switcher);
        foreach (var order in _treeBuilder.UserBehaviourSequences) order.Stopped += _behaviourStopHandler.OnBehaviourSequenceStop;
        this.On<OnBeginDragActor>(InputHandler.OnActorBeginDrag);
        this.On<OnEndDragActor>(InputHandler.OnEndDrag);
        this.On<ActorTapEvent>(InputHandler.OnActorTap);
        BaseAnimalController.Instance?.AddNewAnimal(this);
        RestoreDraggedItem();
    }

    /// <summary>Puts the carried item on the nearest free tile.</summary>
    public void DropDraggedItems()
    {
        _aiWaitForRestoreDrop = false;
        if (!AiHelper.IsCarrying(this)) return;
        if (PlaygroundLayers.GroundLayer.GetNearestFreeAliveTile(Actor.TilePosition) is { } tile) AiHelper.DropDraggedOnTile(this, tile, RestoredDropSpeed);
        else AiHelper.DropDraggedInstant(this);
    }

    /// <summary>Whether the player can send the bird to other work now.</summary>
    public bool IsFree() => IsLast<IdleWaiting>() || IsLast<IdleMove>() || IsLast<ItemDrop>() || IsLast<DragInterruptItemDrop>();

    public bool IsIdle() => Actor.CurrentBehaviour == null || IsLast<IdleWaiting>() || IsLast<IdleMove>();

    internal bool IsLast<T>() where T : IDynamicActorBehaviour => Actor.IsLastBehaviourTypeOf(typeof(T));

    /// <summary>Chooses the next behaviour when it is this bird's turn. False when it no longer needs to choose.</summary>
    internal bool Choose()
    {
        _isWaitingForTurn = false;
        if (!this.IsAlive() || !Object.IsAwake || !IsUndecided) return false;
        if (!PriorityAi.TryResume()) Switcher.Tick();
        return true;
    }

    void IFrame.OnFrame()
    {
        if (_isWaitingForTurn || _treeBuilder == null || !IsUndecided || BaseAnimalController.Instance is not { } keeper) return;
        _isWaitingForTurn = true;
        keeper.LetChoose(this);
    }

    protected override void OnDestroyed() => Forget();

    void Forget()
    {
        if (_treeBuilder == null) return;
        BaseAnimalController.Instance?.RemoveAnimal(this);
        EventObserversDisposer.ClearEventObservers(this);
        foreach (var order in _treeBuilder.UserBehaviourSequences) order.Stopped -= _behaviourStopHandler.OnBehaviourSequenceStop;
        _treeBuilder.Dispose();
        _treeBuilder = null;
    }

    // When the game was saved while the bird carried an item, gives it back and drops it once the level can be played.
    void RestoreDraggedItem()
    {
        if (Actor.DataAnimal is not { DraggedActorType: { } carried } data) return;
        if (carried.CurType is not { } type)
        {
            data.DraggedActorType = null;
            return;
        }
        _aiWaitForRestoreDrop = true;
        AiHelper.SpawnDraggedItem(this, type);
        this.On<LevelBecamePlayableEvent>(_ => DropDraggedItems());
    }
}
