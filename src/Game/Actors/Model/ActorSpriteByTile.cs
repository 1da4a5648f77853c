namespace Qel.Vo;

/// <summary>Dulls a thing while the land under it is dry or dead.</summary>
public sealed class ActorSpriteByTile : ActorComponent
{
    List<Figure> _targetGraphics = [];

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        EventObserversDisposer.ClearEventObservers(this);
        EventObserversDisposer.BindGameEventObserver<OnTileLocked>(this, e => OnTileLocked(e.Tile));
        ForceUpdateGraphics();
    }

    public void ForceUpdateGraphics()
    {
        // The actor sleeps while it gets its record.
        _targetGraphics = Object.All<Figure>();
        UpdateGraphics();
    }

    public void UpdateGraphics()
    {
        if (!ActorsStorage.Instance.LockedStaticsColor.TryGetValue(GameLevelManager.CurBiome, out var locked))
            throw new InvalidOperationException("Can't find locked color on storage");
        var colour = TargetStatic!.StandsOnLivingLand() ? Colour.White : locked;
        foreach (var graphic in _targetGraphics) if (graphic.IsAlive()) graphic.Colour = colour;
    }

    // All things hear of all tiles. Healed land tells its thing itself, in the moment in which it turns green.
    void OnTileLocked(TileData tile)
    {
        var way = tile.position - Target.TilePosition;
        if (way.X is 0 or 1 && way.Y is 0 or 1) UpdateGraphics();
    }
}
