namespace Qel.Vo;

/// <summary>A cell of water beside the land, with the coast and the edges of the neighbouring tiles.</summary>
public sealed class BorderFlatTile : Component, ICullable
{
    // Neighbours whose front edge is seen on this cell.
    static readonly Cell[] _behind = [new(0, 1), new(1, 1), new(1, 0)];

    internal Figure[] _renderers = [Coast()];
    readonly Figure[] _edges = [Coast(), Coast(), Coast()];
    Cell _position;

    internal BorderFlatTile() => Build(new SceneObject(null, [.. _renderers.Concat(_edges).Select(figure => figure.Object)]));

    public Box Rectangle => Around(Object.WorldPosition);

    public void Configurate(Cell cell)
    {
        _position = cell;
        Object.Name += cell.ToString();
        CullingManager.Instance?.RegisterStatic(this);
    }

    public Task UpdateBorder(GroundLayer groundLayer, BorderStorage storage)
    {
        var land = Directions.Direction.Undefined;
        foreach (var step in Directions.Directions8)
            if (BorderFlatGenerator.IsPlayable(groundLayer, _position + step)) land |= Directions.VectorToDirection(step);
        var sprites = storage.GetSpritesForDirection((int)land);
        for (var i = 0; i < _renderers.Length; i++) (_renderers[i].Enabled, _renderers[i].Sprite) = (i < sprites.Count, i < sprites.Count ? sprites[i] : default);
        for (var i = 0; i < _edges.Length; i++) ShowEdge(_edges[i], groundLayer, _behind[i]);
        return Task.CompletedTask;
    }

    public void OnCullingEnable() => Show(true);

    public void OnCullingDisable() => Show(false);

    protected override void OnDestroyed() => CullingManager.Instance?.DeregisterStatic(this);

    internal static Box Around(Vector3 place) => new(new(place.X - 1.4f, place.Y - .75f), new(place.X + 1.4f, place.Y + .75f));

    static Figure Coast() => new() { Layer = SortingLayers.Shore, Material = SpriteMeshWrapper.MaterialOf(SpriteMeshWrapper.Daylight) };

    // The coast is drawn for green land only, so each neighbouring tile lays an edge in its own colours over it. Tiles in front cover those behind.
    void ShowEdge(Figure edge, GroundLayer ground, Cell step)
    {
        var tile = ground.GetTileAt<GroundTileObject>(_position + step)?.Data;
        edge.Sprite = tile is { IsNotPlayable: false } ? GroundLooks.Edge(Art.tile_side, GameLevelManager.CurLevelInstance!.LevelBiome, tile.TileType) : default;
        edge.Object.Position = ground.CellConverter.CellToWorld(_position + step) - ground.CellConverter.CellToWorld(_position);
        edge.Order = 1;
    }

    void Show(bool isSeen)
    {
        foreach (var renderer in _renderers) renderer.Enabled = isSeen;
        foreach (var edge in _edges) edge.Enabled = isSeen;
    }
}
