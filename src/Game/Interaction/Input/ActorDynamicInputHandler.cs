namespace Qel.Vo;

/// <summary>Handles a touch on an actor that moves freely. A tapped bird stands still until the next touch.</summary>
public sealed class ActorDynamicInputHandler : BaseActorInputHandler
{
    Vector3 _liftedFrom;

    public ActorDynamic? CurActorDynamic => CurrentActor as ActorDynamic;

    public override bool IsHaveDoubleTap => CurActorDynamic is ActorBugEnemy enemy && enemy.IsAlive();

    DragAndDropProcessDynamic Process => (DragAndDropProcessDynamic)DropProcess;

    public override void HandleBeginDrag(Vector3 worldPosition)
    {
        var actor = CurActorDynamic!;
        _liftedFrom = actor.TransformPosition;
        Grip(worldPosition);
        actor.SetDragged(true);
        new OnBeginDragActor(actor).Invoke();
        Process.BeginDrag(LastCellPos);
        new BottomPanelRequestedEvent { TargetActor = actor }.Invoke();
    }

    public override void HandleDrag(Vector3 worldPosition)
    {
        if (CurActorDynamic is ActorBugEnemy || !CurActorDynamic.IsAlive()) return;
        var place = PlaceFor(worldPosition);
        Carry(place);
        CurActorDynamic.DataDynamic!.currentPosition = place with { Z = 0 };
        Process.Drag(LastCellPos);
    }

    public override void HandleEndDrag(Vector3 worldPosition)
    {
        if (CurActorDynamic.IsAlive()) PutDown(CurActorDynamic);
        DropProcess.Release();
    }

    public override void OnTap(Vector3 worldPosition, bool isLongTap)
    {
        DropProcess.Release();
        if (!CurActorDynamic.IsAlive()) return;
        var actor = CurActorDynamic;
        new ActorTapEvent(actor, 1).Invoke();
        if (isLongTap || !actor.HaveTapAction())
        {
            new BottomPanelRequestedEvent { TargetActor = actor }.Invoke();
            return;
        }
        var isReset = true;
        try
        {
            actor.OnTapAction();
            isReset = !actor.IsAlive() || actor.HaveTapSelectionReset();
        }
        catch (Exception e) { Log.Error(e); }
        if (isReset) LetGo(actor, null);
    }

    public override void DoubleTap()
    {
        if (CurActorDynamic.IsAlive()) new ActorTapEvent(CurActorDynamic, 2).Invoke();
    }

    public override void OtherStarted()
    {
        if (CurActorDynamic.IsAlive()) CurActorDynamic.SetDragged(false);
    }

    public override void Release(bool isUiRelease)
    {
        try
        {
            DropProcess.ClearActions();
            if (!CurActorDynamic.IsAlive()) return;
            if (isUiRelease) PutDown(CurActorDynamic);
            else CurActorDynamic.SetDragged(false);
        }
        finally { base.Release(isUiRelease); }
    }

    // Birds let go over the sea or over clouds fly back, since nobody could pick them up there.
    void PutDown(ActorDynamic actor)
    {
        if (Core.GroundLayer.GetTileData(LastCellPos) is { IsBackground: false, IsNotPlayable: false, IsUnderClouds: false }) DropProcess.Drop();
        else
        {
            DropProcess.ClearActions();
            actor.DataDynamic!.currentPosition = _liftedFrom;
            actor.ShiftToPos(_liftedFrom);
        }
        LetGo(actor, actor);
    }

    void LetGo(ActorDynamic actor, ActorDynamic? dragged)
    {
        if (actor.IsAlive()) actor.SetDragged(false);
        new OnEndDragActor(LastCellPos, dragged).Invoke();
    }
}
