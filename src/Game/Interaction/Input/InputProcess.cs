namespace Qel.Vo;

/// <summary>One touch, from the press to the release. Finds the touched actor and passes the touch to the handler for it.</summary>
public sealed class InputProcess
{
    [Inject] internal DragAndDropProcessFactory _dropProcessFactory = null!;
    [Inject] internal InputHandlerFactory _inputHandlerFactory = null!;
    [Inject] internal ScreenPointConverter _screenPointConverter = null!;
    [Inject] internal IPlaygroundLayersContainer _core = null!;

    Vector2 _pressedAt;
    bool _isLongTap;

    public Vector3 StartPosition { get; private set; }
    public bool IsDraggingNow { get; private set; }

    /// <summary>Null when an object on the field blocks the touch.</summary>
    public BaseInputHandler? CurInputHandler { get; private set; }

    public bool IsIgnoreInput => CurInputHandler is { IsIgnoringNow: true };
    public bool IsDoubleTapWaiting => CurInputHandler is { IsHaveDoubleTap: true };

    public void Configurate(Vector2 screenPosition)
    {
        (_pressedAt, StartPosition) = (screenPosition, _screenPointConverter.ScreenToWorld(screenPosition));
        if (!TryFindActor(screenPosition, out var actor)) return;
        var handler = CreateHandler(actor);
        try
        {
            handler.HandleBeginDrag(StartPosition);
            CurInputHandler = handler;
        }
        catch (Exception e)
        {
            Log.Error(e);
            handler.Release(isUiRelease: true);
        }
    }

    public Actor? GetActorByRaycast(Vector2 screenPosition) => TryFindActor(screenPosition, out var actor) ? actor : null;

    public void MarkAsDrag()
    {
        IsDraggingNow = true;
        if (CurInputHandler is not ActorDynamicInputHandler { CurActorDynamic: { } held }) return;
        // Drifting things are mainly there to be tapped, so a drag takes the thing behind them if there is one. What lies still leaves the drag only to a thing before it.
        var isDrifting = held.DataDynamic!.IsMovingOnPath;
        if (!isDrifting && held is ActorAnimal or ActorBugEnemy) return;
        if (FindTouched(actor => actor is ActorStatic || actor == held && !isDrifting) is ActorStatic thing) PassOnTo(thing);
    }

    public void MarkAsLongTap() => _isLongTap = true;

    public void Drag(Vector3 worldPosition) => CurInputHandler?.HandleDrag(worldPosition);

    public void EndDrag(Vector3 worldPosition)
    {
        if (IsDraggingNow)
        {
            CurInputHandler?.HandleEndDrag(worldPosition);
            return;
        }
        if (!_isLongTap && CurInputHandler is ActorDynamicInputHandler { CurActorDynamic: ActorAnimal } && FindTouched(IsUsable) is { } thing) PassOnTo(thing);
        CurInputHandler?.OnTap(worldPosition, _isLongTap);
    }

    public void DoubleTap() => CurInputHandler?.DoubleTap();

    public void OtherStarted() => CurInputHandler?.OtherStarted();

    // A drag lifts the bird; a short tap goes to the usable thing or bubble behind it. The event takes the name and the panel of the bird away.
    void PassOnTo(Actor thing)
    {
        CurInputHandler!.Release(isUiRelease: false);
        new OnEndDragActor(thing.TilePosition, null).Invoke();
        CurInputHandler = CreateHandler(thing);
        CurInputHandler.HandleBeginDrag(StartPosition);
    }

    static bool IsUsable(Actor actor) => actor is not ActorAnimal && actor.IsTapActionEnabled && actor.HaveTapAction();

    Actor? FindTouched(Predicate<Actor> isWanted)
    {
        ActorStatic? found = null;
        foreach (ref readonly var hit in Input.HitsAt(_pressedAt))
        {
            if (hit.Canvas != null || hit.Object.FindUp<Actor>() is not { IsGone: false } actor || !isWanted(actor) || !IsInMiddle(hit.Object, _pressedAt)) continue;
            if (actor is not ActorStatic thing) return found ?? actor;
            if (found == null || IsSeenBeside(found, thing, _pressedAt)) found = thing;
        }
        return found;
    }

    BaseInputHandler CreateHandler(Actor? actor)
    {
        var process = _dropProcessFactory.Create(actor is null or ActorStatic);
        return actor switch
        {
            null => _inputHandlerFactory.CreateInpuHandler<EmptyInputHandler>(process),
            ActorStatic => _inputHandlerFactory.CreateInpuHandler<ActorStaticInputHandler>(process, actor),
            _ => _inputHandlerFactory.CreateInpuHandler<ActorDynamicInputHandler>(process, actor),
        };
    }

    // Moving actors are hard to hit, so they come before standing ones, unless only the corner of their box is hit. A working bird leaves the tap to a usable thing
    // before it. Returns false when an object on the field blocks the touch.
    bool TryFindActor(Vector2 screenPosition, out Actor? found)
    {
        found = null;
        Actor? touched = null;
        foreach (ref readonly var hit in Input.HitsAt(screenPosition))
        {
            if (hit.Canvas != null) continue;
            if (hit.Object.FindUp<Actor>() is not { } actor)
            {
                if (hit.Object.Find<IInputProcessLocker>() is { IsLocked: true }) return false;
            }
            else if (actor.IsGone) continue;
            else if (!IsInMiddle(hit.Object, screenPosition)) touched ??= actor;
            else if (actor is ActorStatic thing)
            {
                if (found is not ActorStatic before || IsSeenBeside(before, thing, screenPosition)) found = thing;
            }
            else if (actor is ActorAnimal { TargetTile: not null } && found is { IsTapActionEnabled: true } && found.HaveTapAction()) return true;
            else
            {
                found = actor;
                return true;
            }
        }
        found ??= touched ?? FindStanding(_screenPointConverter.ScreenToTile(screenPosition));
        return true;
    }

    // Leaves a press beside the thin top of a thing to what is seen there behind it.
    bool IsSeenBeside(ActorStatic front, ActorStatic behind, Vector2 screenPosition)
    {
        var place = _screenPointConverter.ScreenToWorld(screenPosition).AsVector2();
        return !front.IsSeenAt(place) && behind.IsSeenAt(place);
    }

    // Tests against the ellipse inside the box, since the corners are mostly empty.
    bool IsInMiddle(SceneObject thing, Vector2 screenPosition)
    {
        if (thing.Find<Collider>() is not { Bounds: var box }) return true;
        var place = _screenPointConverter.ScreenToWorld(screenPosition).AsVector2();
        return ((place - box.Centre) / (box.Size / 2)).LengthSquared() <= 1;
    }

    ActorStatic? FindStanding(Cell cell) => _core.GroundLayer.IsLandAlive(cell) && _core.ActorsLayer.GetStaticActorAt(cell) is { } actor && actor.IsAlive() ? actor : null;
}
