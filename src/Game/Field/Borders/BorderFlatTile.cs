namespace Qel.Vo;

/// <summary>Water beside a level's land, with all that the land shows there.</summary>
public sealed class BorderFlatTile : Component, ICullable
{
    internal Figure[] _renderers;
    Cell _position;

    internal BorderFlatTile()
    {
        _renderers = [new Figure { Layer = SortingLayers.Shore, Material = SpriteMeshWrapper.MaterialOf(SpriteMeshWrapper.Daylight) }];
        Build(new SceneObject(null, [.. _renderers.Select(figure => figure.Object)]));
    }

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
        return Task.CompletedTask;
    }

    public void OnCullingEnable() => Show(true);

    public void OnCullingDisable() => Show(false);

    protected override void OnDestroyed() => CullingManager.Instance?.DeregisterStatic(this);

    internal static Box Around(Vector3 place) => new(new(place.X - 1.4f, place.Y - .75f), new(place.X + 1.4f, place.Y + .75f));

    void Show(bool isSeen)
    {
        foreach (var renderer in _renderers) renderer.Enabled = isSeen;
    }
}
