/*
 * Runs one merge in two phases that share Resources and MergeResults. Configurate must come first,
 * because it empties both lists; AddResourcesWithResult then fills them before the merge is
 * offered, and CanBeMade tells whether the drawn results have templates. Launch later locks and
 * heals the land, slides the things to the merge cell, destroys them, and hands this object to the
 * subprocesses for static and then dynamic results. Those read the lists back, so Resources is
 * cleared only at the end of Launch.
 */
namespace Qel.Vo;

/// <summary>Slides equal things together and replaces them by the next type of their chain.</summary>
public sealed partial class DropActionMergeStatic : DropAction
{
    [Inject] internal MergeController _mergeController = null!;
    [Inject] internal ICellConverter _cellConverter = null!;
    [Inject] internal GameplayHints? _gameplayHints;
    [Inject] internal ScreenPointConverter? _screen;
    ActorStaticType staticMergedType;

    [Inject] public WaterHealController WaterHealController { get; internal set; } = null!;

    public Cell TilePosition { get; private set; }
    public List<Actor> Resources { get; private set; } = [];
    public List<Enum> MergeResults { get; private set; } = [];

    /// <summary>True when an earlier merge of the same drop caused this one.</summary>
    public bool ChainReaction { get; set; }

    public ActorStaticType StaticMergedType => staticMergedType;
    public Vector3 WorldPosition => _cellConverter.CellToWorld(TilePosition);
    /// <summary>
    /// An empty list counts as valid too, since TrueForAll holds when there is nothing to test;
    /// Launch then ends at once.
    /// </summary>
    public override bool IsValid => Resources.TrueForAll(actor => actor.IsAlive());

    public void Configurate(Cell atPos)
    {
        Log.Info($"[DropAction] DropActionMergeStatic create {atPos}");
        (TilePosition, Resources, MergeResults) = (atPos, [], []);
    }

    public override IEnumerator<Wait> Launch(IPlaygroundLayersContainer core, DragAndDropProcess dropProcess)
    {
        Log.Info("[DropAction] DropActionMergeStatic Launch");
        if (Resources.Count == 0) yield break;
        // Kept in a field because UseUp destroys the actors while the subprocesses still ask for
        // the type. Until Launch reaches this line, StaticMergedType holds its default.
        staticMergedType = ((ActorStatic)Resources[0]).StaticData!.ObjectType;
        // Reads the tile types before Gather calls HealAbsolute on the same tiles, so the events
        // tell of the land as it was found.
        Report(core);
        var locks = new List<TileGameplayLock>();
        // The finally block also runs when Gather throws or the enumerator is disposed during the
        // wait, so that the collected locks are still released.
        try
        {
            Gather(core, locks);
            yield return Wait.Seconds(Actor.ShiftTime);
        }
        finally { foreach (var held in locks) held.TryRemoveLocker(); }
        UseUp(core, dropProcess);
        yield return Wait.For(new DropActionSubprocessStaticsResults(this, core, _screen).Process(dropProcess));
        // Dynamics come second, because the statics subprocess takes Big_bubble out of
        // MergeResults, and this one compares its own count with that list.
        yield return Wait.For(new DropActionSubprocessDynamicsResults(this, core).Process(dropProcess));
        if (ChainReaction) ShowComboText(WorldPosition);
        Resources.Clear();
    }

    public override bool IsContainActor(Actor actor) => actor.IsAlive() && Resources.Contains(actor);

    public override void Clear()
    {
        new StopMergeAnimEvent().Invoke();
        foreach (var actor in Resources) if (actor.IsAlive()) SelectionController?.RemoveActorSelection(actor);
    }

    /// <summary>Removes results of one type, for kinds that make them in their own way.</summary>
    public void ClearMergeResultByType(ActorDynamicType dynamicType)
    {
        if (MergeResults.Count == 0) Log.Info("Merge result already Clear");
        // Equals compares the enum type as well as the number, so a static result with the same
        // number stays in the list.
        MergeResults.RemoveAll(result => dynamicType.Equals(result));
    }

    /// <summary>Shows one of two texts. One time in three it shows none.</summary>
    public void ShowComboText(Vector3 worldPosition)
    {
        var (text, style) = Chance.Whole(0, 3) switch
        {
            1 => ("[hint_2x_combo]", HintStyle.Purple),
            2 => ("[hint_awesome]", HintStyle.Yellow),
            _ => ("", HintStyle.Default),
        };
        if (text != "") _gameplayHints?.ShowStylizedHint(text, worldPosition, style);
    }

    void Report(IPlaygroundLayersContainer core)
    {
        // Whole division sends one event per full three: seven things give two, and the seventh
        // adds none.
        for (var three = 0; three < Resources.Count / 3; three++) new OnMergeResourceAdded { ID = (int)staticMergedType }.Invoke();
        foreach (var actor in Resources)
        {
            switch (core.GroundLayer.GetTileData(actor.TilePosition)?.TileType)
            {
                case GlobalEnums.TileType.locked:
                    Log.Info("Merged on dry tile");
                    new OnMergeDryTile((int)staticMergedType).Invoke();
                    break;
                case GlobalEnums.TileType.death:
                    Log.Info("Merged on dead tile");
                    new OnMergeDeadTile((int)staticMergedType).Invoke();
                    break;
            }
        }
    }

    // Heals the land under the merging things, and locks it until they have met.
    void Gather(IPlaygroundLayersContainer core, List<TileGameplayLock> locks)
    {
        // The meeting cell is held separately, since nothing here requires a merging thing to
        // stand on it. If one does, its tile gets a second lock, and each lock is removed on its
        // own.
        Hold(core.GroundLayer.GetTileData(TilePosition));
        foreach (var actor in Resources.Cast<ActorStatic>())
        {
            new ActorDeselectEvent(actor).Invoke();
            // Copies the list, since healed land makes the actor read its cells again.
            foreach (var cell in actor.ActorForm.GetFormPos(actor.TilePosition))
            {
                var tile = core.GroundLayer.GetTileData(cell);
                tile?.HealAbsolute();
                Hold(tile);
            }
            actor.RestScale();
            actor.InvokeBeginMerge();
            actor.Take();
            actor.ShiftTo(WorldPosition, Ease.InQuad);
        }

        void Hold(TileData? tile)
        {
            if (tile != null) locks.Add(tile.Locker.AddLock(new TileGameplayLock()));
        }
    }

    void UseUp(IPlaygroundLayersContainer core, DragAndDropProcess dropProcess)
    {
        var first = (ActorStatic)Resources[0];
        _mergeController._mergeEffect?.FollowChain(ChainReaction);
        _mergeController.MergeEffect(WorldPosition + (first.IsAlive() ? first.CalculateEffectCenter() : default), staticMergedType, Resources.Count);
        foreach (var cell in first.ActorForm.GetFormPosWithCache(TilePosition))
            if (core.ActorsLayer.GetTileAt(cell) is { } gone && !gone.IsAlive()) core.ActorsLayer.RemoveAt(cell, gone);
        // For portals AddResourcesWithResult clears the drawn results and adds back only the kept
        // ones. This event passes the action on before the loop below destroys its things.
        if (first is ActorStaticPortal)
            new OnPortalMergeEvent { PortalCount = Resources.Count, DropActionMerge = this, PortalMergePosition = first.WorldPosition, PortalType = staticMergedType }.Invoke();
        foreach (var actor in Resources)
        {
            if (!actor.IsAlive())
            {
                Log.Warning($"Resource from process {dropProcess.GetHashCode()} already null");
                continue;
            }
            actor.OnUsedInMerge();
            core.ActorsLayer.DestroyActor(actor, 0);
        }
    }
}
