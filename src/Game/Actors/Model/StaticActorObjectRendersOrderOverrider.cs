namespace Qel.Vo;

/// <summary>Sorts a thing by the row of its cell, and updates this when the thing is moved.</summary>
public sealed class StaticActorObjectRendersOrderOverrider : ObjectRendersOrderOverrider, IActorComponentInitable
{
    Actor? _actor;

    public void InitActor(Actor actor) => _actor = actor;

    public void UpdateRenderOrder() => SetRenderOrder(GetRenderOrderByTilePosition(_actor?.TilePosition ?? default));

    protected override void OnEnabled()
    {
        this.On<OnEndDragActor>(OnEndDrag);
        this.On<ShiftActorByDropEvent>(OnShift);
        if (_actor != null) UpdateRenderOrder();
    }

    protected override void OnDisabled() => EventObserversDisposer.ClearEventObservers(this);

    void OnEndDrag(OnEndDragActor e)
    {
        if (e.Dragged == _actor) SetRenderOrder(GetRenderOrderByTilePosition(e.TilePosition));
    }

    void OnShift(ShiftActorByDropEvent e)
    {
        if (e.Actor != _actor) return;
        UpdateRenderOrder();
        Log.Info($"[Drag shift] was moved {_actor}");
    }
}
