namespace Qel.Vo;

/// <summary>Sorts a moving actor by its current row, so that it passes behind and in front of things. Beside clouds it is drawn above them.</summary>
public sealed class DynamicActorObjectRendersOrderOverrider : ObjectRendersOrderOverrider, IActorComponentInitable, ILateFrame
{
    Actor? _actor;
    Vector3 _seenAt = new(float.NaN);
    Cell? _cell;

    public void InitActor(Actor actor) => _actor = actor;

    public void OnLateFrame()
    {
        if (_actor == null || _actor.TransformPosition is var place && place == _seenAt) return;
        _seenAt = place;
        if (_actor.TilePosition is var cell && cell == _cell) return;
        _cell = cell;
        SetRenderOrder(GetRenderOrderByTilePosition(cell));
        _actor.ActorVisual?.SetOverClouds(IsBesideClouds(cell));
    }

    static bool IsBesideClouds(Cell cell)
    {
        if (GameLevelManager.CurrentMapData?.PositionsToTiles is not { } tiles) return false;
        foreach (var step in Directions.Directions8) if (tiles.TryGetValue(cell + step, out var tile) && tile.IsUnderClouds) return true;
        return false;
    }
}
