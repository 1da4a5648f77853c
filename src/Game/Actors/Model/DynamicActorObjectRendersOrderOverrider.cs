namespace Qel.Vo;

/// <summary>Keeps a moving thing in the row that it is in, so that it passes behind and before others.</summary>
public sealed class DynamicActorObjectRendersOrderOverrider : ObjectRendersOrderOverrider, IActorComponentInitable, ILateFrame
{
    Actor? _actor;
    Vector3 _seenAt = new(float.NaN);

    public void InitActor(Actor actor) => _actor = actor;

    public void OnLateFrame()
    {
        if (_actor == null || _actor.TransformPosition is var place && place == _seenAt) return;
        _seenAt = place;
        SetRenderOrder(GetRenderOrderByTilePosition(_actor.TilePosition));
    }
}
