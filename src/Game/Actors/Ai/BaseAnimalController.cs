namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Manages all birds on the field: gives them turns to choose their work, and sends them to things that the player taps twice.</summary>
public abstract class BaseAnimalController : Component, IFrame
{
    // Limited, since looking for work takes time.
    const int TurnsInAFrame = 2;

    protected readonly List<AnimalAI> FreeAnimals = [], DraggingAnimals = [], MovingToWorkAnimals = [];
    readonly Queue<AnimalAI> _undecided = [];

    protected BaseAnimalController() => Instance = this;

    /// <summary>The controller of the newest place.</summary>
    public static BaseAnimalController? Instance { get; private set; }

    [Inject] protected internal IPlaygroundLayersContainer _core = null!;
    [Inject] protected internal AnimalFieldMap _animalFieldMap = null!;
    [Inject] public ICellConverter CellConverter { get; internal set; } = null!;

    /// <summary>Birds on the field, in the order in which they were added.</summary>
    public List<AnimalAI> AnimalAiList { get; } = [];

    public void AddNewAnimal(AnimalAI animalAi)
    {
        if (!AnimalAiList.Contains(animalAi)) AnimalAiList.Add(animalAi);
    }

    public void RemoveAnimal(AnimalAI animalAi)
    {
        _animalFieldMap.Remove(animalAi.Actor);
        AnimalAiList.Remove(animalAi);
    }

    public bool IsAnyAnimalActive() => AnimalAiList.Count > 0;

    /// <summary>Whether the thing has no room for another working bird. Birds that are still on their way don't count.</summary>
    public bool IsActingAnimalsLimitReached(Actor? target, ActorAnimal? exceptActor)
    {
        if (target is not ActorStatic thing || !thing.IsAlive()) return true;
        if (thing.Data is IActorReadyToCollect { IsReadyToCollect: false }) return true;
        var room = (thing.GetConfig() as StaticActorConfig)?.AnimalsAmount ?? 0;
        if (room <= 0) return true;
        var cells = thing.ActorForm.GetFormPosWithCache(thing.TilePosition);
        foreach (var ai in AnimalAiList)
            if (ai.Actor is { TargetTile: { } tile, CurrentBehaviour: not BaseMove } animal && animal != exceptActor && cells.Contains(tile.position)) room--;
        return room <= 0;
    }

    public bool IsCollectingPossible(ActorStatic lastTappedStatic) => lastTappedStatic.IsAvailableToAction() && !IsActingAnimalsLimitReached(lastTappedStatic, null);

    public bool IsAttackPossible(ActorStatic lastTappedStatic) => lastTappedStatic is ActorStaticEnemy && !IsActingAnimalsLimitReached(lastTappedStatic, null);

    public virtual bool IsDoubleTapInteractionPossible(ActorStatic lastTappedStatic) => IsAttackPossible(lastTappedStatic) || IsCollectingPossible(lastTappedStatic);

    public void OnDoubleTap(Actor tappedActor)
    {
        if (tappedActor is ActorBugEnemy bug) AttackEnemyDynamic(bug);
        if (tappedActor is not ActorStatic thing || !IsDoubleTapInteractionPossible(thing) || thing.CurrentTileData is not { } tile) return;
        var hasBirds = TryToInteractWithSpecificTile(tile);
        thing.OnActorDoubleTap(hasBirds);
        if (hasBirds) PlayDoubleTap();
    }

    /// <summary>Sends the strongest free bird; of equally strong ones, the nearest.</summary>
    public void AttackEnemyDynamic(ActorBugEnemy enemy)
    {
        ClearActionLists();
        FreeAnimals.AddRange(AnimalAiList.Where(ai => ai.IsFree()));
        if (FreeAnimals.Count == 0)
        {
            enemy.OnActorDoubleTap(false);
            return;
        }
        var chosen = FreeAnimals.MaxBy(ai => (ai.Actor.Config!.Attack_damage, -Vector3.Distance(ai.Actor.TransformPosition, enemy.TransformPosition)))!;
        chosen.Actor.CurAttackDynamicEnemy = enemy;
        chosen.Switcher.SwitchToSequence(typeof(SpecificAttackDynamicSequence), true);
        PlayDoubleTap();
        enemy.OnActorDoubleTap(true);
    }

    /// <summary>Sends the nearest bird: a free one if possible, else one that carries something, else one on its way to work.</summary>
    public bool TryToInteractWithSpecificTile(TileData tile)
    {
        ClearActionLists();
        var thing = _core.ActorsLayer.GetStaticActorAt(tile.position);
        StopAllPotentialCollectors(tile);
        Split(thing);
        var candidates = FreeAnimals.Count > 0 ? FreeAnimals : DraggingAnimals.Count > 0 ? DraggingAnimals : MovingToWorkAnimals;
        if (GetNearestAnimal(candidates, CellConverter.CellToWorld(tile.position)) is not { } chosen) return false;
        chosen.Actor.TargetTile = tile;
        chosen.Switcher.SwitchToSequence(OrderFor(thing), true);
        return true;
    }

    /// <summary>Stops birds that are going to this tile by themselves, so that one of them can be sent there by the player's order.</summary>
    public void StopAllPotentialCollectors(TileData tile)
    {
        foreach (var ai in AnimalAiList.ToArray())
            if (ai.IsLast<CollectingMove>() && CheckPosition(ai, tile.position)) ai.Switcher.SwitchToSequence(typeof(UserIdleWaitingBehaviours), true);
    }

    public void ClearActionLists()
    {
        FreeAnimals.Clear();
        DraggingAnimals.Clear();
        MovingToWorkAnimals.Clear();
        AnimalAiList.RemoveAll(ai => !ai.IsAlive());
    }

    public static AnimalAI? GetNearestAnimal(IReadOnlyList<AnimalAI> animals, Vector3 position) =>
        animals.MinBy(ai => Vector3.DistanceSquared(ai.Actor.TransformPosition, position));

    public static bool CheckPosition(AnimalAI animalAi, Cell targetPosition) => animalAi.Actor.TargetTile?.position == targetPosition;

    public void SplitAnimalsForCollecting(ActorStatic? collectableActor, bool checkForEnergy)
    {
        if (CollectingActionCheck.IsCollectingCountLimitReached(collectableActor)) return;
        foreach (var ai in AnimalAiList)
            if (!checkForEnergy || ai.Actor.IsEnoughEnergy) Split(ai, ai.IsLast<CollectingMove>() || ai.IsLast<CollectingMoveSpecificTile>());
    }

    /// <summary>Adds the bird to the queue of those that have to choose their next behaviour.</summary>
    internal void LetChoose(AnimalAI animalAi) => _undecided.Enqueue(animalAi);

    void IFrame.OnFrame()
    {
        for (var turns = 0; turns < TurnsInAFrame && _undecided.TryDequeue(out var next);)
            if (next.Choose()) turns++;
    }

    protected abstract void Split(ActorStatic? thing);

    protected void Split(AnimalAI ai, bool isMovingToWork)
    {
        if (ai.IsFree()) FreeAnimals.Add(ai);
        else if (ai.IsLast<DragMove>()) DraggingAnimals.Add(ai);
        else if (isMovingToWork) MovingToWorkAnimals.Add(ai);
    }

    protected virtual Type OrderFor(ActorStatic? thing) => thing is ActorStaticEnemy ? typeof(SpecificEnemyAttackBehaviours) : typeof(CollectingFromSpecificTileBehaviours);

    protected override void OnStarted() => this.On<ActorTapEvent>(e =>
    {
        if (e.TapsCount != 1) OnDoubleTap(e.TappedActor);
    });

    protected override void OnDestroyed()
    {
        if (Instance == this) Instance = null;
    }

    void PlayDoubleTap() => GlobalEnums.OneShotSoundType.DoubleTap.Play();
}
