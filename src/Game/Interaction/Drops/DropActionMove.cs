namespace Qel.Vo;

/// <summary>Moves a thing that stands in the way to another cell.</summary>
public sealed class DropActionMove : DropAction
{
    Cell _toPosition;
    ActorStatic? _target;

    public Cell ToPosition => _toPosition;

    /// <summary>Cells that the thing will cover after the move.</summary>
    public List<Cell> ToForm => _target?.ActorForm.GetFormPos(_toPosition) ?? [];

    public override bool IsValid => _target.IsAlive();

    public DropActionMove Configurate(Cell to, ActorStatic targetStatic)
    {
        Log.Info($"[DropAction] DropActionMove create {targetStatic} from {targetStatic.TilePosition} to {to}");
        (_toPosition, _target) = (to, targetStatic);
        new ActorStaticMoveEvent(targetStatic, to).Invoke();
        targetStatic.DragShift(to);
        return this;
    }

    public override void PreLaunch()
    {
        Log.Info("[DropAction] DropActionMove PreLaunch");
        if (!_target.IsAlive()) return;
        _target.Take();
        _target.InvokeDragImpact();
    }

    public override IEnumerator<Wait> Launch(IPlaygroundLayersContainer core, DragAndDropProcess dropProcess)
    {
        if (!_target.IsAlive()) yield break;
        Log.Info("[DropAction] DropActionMove Launch");
        var moved = _target;
        _target = null;
        new ShiftActorByDropEvent(moved).Invoke();
        if (!moved.TryPut(_toPosition))
        {
            core.ActorsLayer.MoveToBubble(moved);
            yield break;
        }
        new ShiftActorByDropEvent(moved).Invoke();
        (dropProcess as DragAndDropProcessStatic)?.AddChainReaction(moved);
    }

    public override bool IsContainActor(Actor actor) => _target.IsAlive() && _target == actor;

    public override void Clear()
    {
        if (_target.IsAlive()) _target.FixPos();
    }
}
