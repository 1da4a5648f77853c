namespace Qel.Vo;

/// <summary>Shows a thing in dull colours while the land below is dry or dead.</summary>
public sealed class ActorSpriteByTile : ActorComponent
{
    List<Figure> _targetGraphics = [];

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        EventObserversDisposer.ClearEventObservers(this);
        this.On<OnTileLocked>(e => OnTileLocked(e.Tile));
        ForceUpdateGraphics();
    }

    public void ForceUpdateGraphics()
    {
        // The actor is inactive while it gets its data, so the figures have to be searched here.
        _targetGraphics = Object.All<Figure>();
        UpdateGraphics();
    }

    public void UpdateGraphics()
    {
        if (!ActorsStorage.Instance.LockedStaticsColor.TryGetValue(GameLevelManager.ShownBiome, out var locked))
            throw new InvalidOperationException("Can't find locked color on storage");
        var colour = TargetStatic!.StandsOnLivingLand() ? Colour.White : locked;
        foreach (var graphic in _targetGraphics) if (graphic.IsAlive()) graphic.Colour = colour;
    }

    // Called for every tile that dries out, so other tiles are skipped. For healed land, the tile itself updates its thing when it turns green.
    void OnTileLocked(TileData tile)
    {
        var way = tile.position - Target.TilePosition;
        if (way.X is 0 or 1 && way.Y is 0 or 1) UpdateGraphics();
    }
}
