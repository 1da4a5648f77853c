namespace Qel.Vo;

/// <summary>Plans and carries out the drop of a thing that stands on cells.</summary>
public sealed class DragAndDropProcessStatic : DragAndDropProcess
{
    readonly List<ActorStatic> _chainReactions = [];
    readonly BottomPanelRequestedEvent _bottomPanelRequestedEvent = new();
    [Inject] internal TutorialActorSortingOverrider? _tutorialActorSortingOverrider;
    List<Cell> _curActorFromPos = [];

    public ActorStatic? CurActorStatic => CurActor as ActorStatic;

    DraggedActorSelection Selection => SelectionController.DraggedActorSelection;

    public void BeginDrag(Cell initPoint)
    {
        this.On<ActorDeleteEvent>(OnActorDeleted);
        LastTile = initPoint;
        SetTileDropPossible(true);
        SelectionController.ClearAllSelected();
        Selection.StartDrag(CurActor!, _tutorialActorSortingOverrider);
        if (!CurActor!.HaveTapAction()) RequestPanel();
    }

    /// <summary>Plans anew when the thing is held over another cell.</summary>
    public void Drag(Cell nowTile)
    {
        new StopMergeAnimEvent().Invoke();
        MarkTile(false);
        LastTile = nowTile;
        MarkTile(true);
        Selection.AdditionalSelection.Reset();
        Calculate();
        RequestPanel();
        Selection.AdditionalSelection.CalculateSelection(CurActorStatic, this);
        new ActorStaticMoveEvent(CurActorStatic, nowTile).Invoke();
    }

    public override bool Drop()
    {
        MarkTile(false);
        return base.Drop();
    }

    public override void Release()
    {
        MarkTile(false);
        base.Release();
    }

    /// <summary>Remembers an actor that this drop has made or moved, since it may start the next merge of a chain.</summary>
    public void AddChainReaction(ActorStatic actor) => _chainReactions.Add(actor);

    public bool IsDropInCellAvailable(Cell cell) => GroundLayer.GetTileData(cell) is { } tile && tile.CanDropActorInTile();

    /// <summary>Whether a cell will be free after all planned actions.</summary>
    public bool IsTileEmptyWithMoves(Cell cell)
    {
        if (_curActorFromPos.Contains(cell)) return false;
        foreach (var action in PotentialActions) if (action is DropActionMove move && move.ToForm.Contains(cell)) return false;
        return ActorsLayer.GetPlantAt(cell) is not { } standing || !standing.IsAlive() || HaveActionWith(standing);
    }

    public override void Calculate()
    {
        base.Calculate();
        if (!CurActorStatic.IsAlive()) return;
        _curActorFromPos = CurActorStatic.ActorForm.GetFormPos(LastTile);
        SetTileDropPossible(_curActorFromPos.TrueForAll(IsDropInCellAvailable) ? TryPlan(CurActorStatic) : IsOntoItsKindOnDryLand(CurActorStatic) && TryMegreActor());
    }

    protected override IEnumerator<Wait> DropResolver()
    {
        Log.Info($"Resolve drop {PotentialActions.Count}");
        _curActorFromPos = [];
        var (isChain, chainsCount) = (false, 0);
        while (PotentialActions.Count > 0)
        {
            foreach (var action in PotentialActions) Try(action.PreLaunch);
            foreach (var merge in PotentialActions.OfType<DropActionMergeStatic>()) merge.ChainReaction = isChain;
            yield return Wait.For([.. PotentialActions.Select(action => action.Launch(Core, this))]);
            var hadMove = HaveActionByType<DropActionMove>();
            if (isChain) chainsCount++;
            PutBackWhatIsLeft();
            ClearActions();
            PlanChain();
            isChain = !hadMove && PotentialActions.Count > 0;
        }
        if (chainsCount > 0) new ChainMergeEvent(chainsCount, LastTile).Invoke();
        new DropProcessEndEvent().Invoke();
    }

    // Plans a merge or a simple move, and moves away the other things that stand in the way.
    bool TryPlan(ActorStatic carried)
    {
        if (ActorsLayer.GetStaticActorAt(LastTile) is IncubatorActor hatchery && hatchery.CanTake(carried))
        {
            Plan(DropActionFactory.Create<DropActionHatch>()).Configurate(carried, hatchery);
            return true;
        }
        if (!TryMegreActor() && !TryMergeBeside(carried)) Plan(DropActionFactory.Create<DropActionSimpleMove>()).Configurate(LastTile, carried);
        foreach (var cell in _curActorFromPos)
            if (ActorsLayer.GetPlantAt(cell) is { } standing && standing.IsAlive() && !HaveActionWith(standing) && !TryMoveActor(standing)) return false;
        return true;
    }

    // When a thing is held over one of its own kind and no merge is possible there, tries the free cells beside it. Otherwise the drop would push away the thing that
    // the player wants to merge.
    bool TryMergeBeside(ActorStatic carried)
    {
        if (!IsOntoItsKind(carried)) return false;
        foreach (var side in Directions.Directions4)
        {
            var beside = LastTile + side;
            if (!IsDropInCellAvailable(beside) || ActorsLayer.GetPlantAt(beside) != null) continue;
            PotentialActions.AddRange(MergeController.TryMerge(carried, beside));
            if (PotentialActions.Count > 0) return true;
        }
        return false;
    }

    bool IsOntoItsKind(ActorStatic carried) =>
        ActorsLayer.GetPlantAt(LastTile) is { } standing && standing.IsAlive() && standing.StaticData!.ObjectType == carried.StaticData!.ObjectType;

    // Dry and dead land takes no things, but a merge brings it to life.
    bool IsOntoItsKindOnDryLand(ActorStatic carried) => GroundLayer.GetTileData(LastTile) is { IsUnderClouds: false } tile && !tile.IsAlive() && IsOntoItsKind(carried);

    bool TryMoveActor(ActorStatic standing)
    {
        if (!standing.IsAvailableToAction()) return false;
        var free = GroundLayer.GetNearestFreeTilesWithPotentialDrops(standing.TilePosition, this);
        if (standing.ActorForm.IsMulticell)
        {
            var cells = free.Select(tile => tile.position).ToHashSet();
            free.RemoveAll(tile => !standing.ActorForm.GetFormPosWithCache(tile.position).TrueForAll(cells.Contains));
            if (free.Count == 0)
            {
                Plan(DropActionFactory.Create<DropActionPlaceToBubble>()).Configurate(standing);
                return true;
            }
        }
        if (free.Count == 0) return false;
        Plan(DropActionFactory.Create<DropActionMove>()).Configurate(free[0].position, standing);
        return true;
    }

    void PlanChain()
    {
        if (PlayerProfile.Instance.SettingsModel.CurLevelMergeChainAvailable())
            foreach (var actor in _chainReactions) if (actor.IsAlive()) PotentialActions.AddRange(MergeController.TryMergeAtTile(actor.TilePosition));
        _chainReactions.Clear();
        foreach (var actor in ActorsLayer.StaticActors) actor.IsOnSpawnLock = false;
        foreach (var actor in ActorsLayer.DynamicActors) actor.IsOnSpawnLock = false;
    }

    // Puts actors back onto the field that a failed action has left in the air, where the player could not touch them.
    void PutBackWhatIsLeft()
    {
        foreach (var actor in ActorsLayer.StaticActors.FindAll(HaveActionWith))
            if (actor.IsAlive() && !actor.TryPut(actor.TilePosition)) actor.MoveToFreePlace();
    }

    void OnActorDeleted(ActorDeleteEvent e)
    {
        if (CurActor == null) return;
        if (e.Actor != CurActor)
        {
            if (HaveActionWith(e.Actor)) Calculate();
            return;
        }
        Release();
        Selection.AdditionalSelection.Reset();
        new StopMergeAnimEvent().Invoke();
    }

    // Locks the cell during the drag, so that birds put nothing there.
    void MarkTile(bool isMarked) => GroundLayer.GetTileData(LastTile)?.LockSync.Drag.SetLock(isMarked);

    void RequestPanel()
    {
        _bottomPanelRequestedEvent.TargetActor = CurActor!;
        _bottomPanelRequestedEvent.Invoke();
    }
}
