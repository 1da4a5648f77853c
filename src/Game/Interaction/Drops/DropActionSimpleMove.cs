namespace Qel.Vo;

/// <summary>Puts the carried thing down where it was let go.</summary>
public sealed class DropActionSimpleMove : DropAction
{
    Cell _toPos;
    ActorStatic? _targetStatic;

    public override bool IsValid => _targetStatic.IsAlive();

    public DropActionSimpleMove Configurate(Cell to, ActorStatic targetStatic)
    {
        Log.Info($"[DropAction] DropActionSimpleMove create {to} {targetStatic}");
        (_toPos, _targetStatic) = (to, targetStatic);
        return this;
    }

    public override void PreLaunch()
    {
        Log.Info("[DropAction] DropActionSimpleMove prelaunch");
        if (_targetStatic.IsAlive()) _targetStatic.Take();
    }

    public override IEnumerator<Wait> Launch(IPlaygroundLayersContainer core, DragAndDropProcess dropProcess)
    {
        Log.Info("[DropAction] DropActionSimpleMove Launch");
        var moved = _targetStatic;
        _targetStatic = null;
        if (moved.IsAlive() && !moved.TryPut(_toPos)) core.ActorsLayer.MoveToBubble(moved);
        yield break;
    }

    public override bool IsContainActor(Actor actor) => _targetStatic.IsAlive() && _targetStatic == actor;

    // Plans are cleared many times during a drag; then the thing must stay in the hand.
    public override void Clear()
    {
        if (_targetStatic.IsAlive() && !_targetStatic.IsUserInteracted) _targetStatic.FixPos();
    }
}
