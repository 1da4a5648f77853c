/*
 * Holds the edge figure of one land tile and, at the coast, two figures of water. The generator
 * places the piece, calls Configurate to register it for culling, and then sets sprite and layer.
 * Culling switches the edge and the water together.
 */
namespace Qel.Vo;

/// <summary>The edge of one tile, with the water in front of it.</summary>
public sealed class BorderIsometricTile : Component, ICullable
{
    internal Figure _renderer;
    readonly Figure[] _water = [];
    Cell _position;

    internal BorderIsometricTile(bool isDayMaterial, bool hasCoast, Biome biome)
    {
        var material = isDayMaterial ? SpriteMeshWrapper.MaterialOf(SpriteMeshWrapper.Daylight) : Material.Common;
        // Without a coast the array stays empty, and the later loops over it do nothing.
        if (hasCoast) _water = [Water(Art.shore_shallow, SortingLayers.Shallows), Water(Art.shore_foam, SortingLayers.Foam)];
        _renderer = new Figure { Layer = SortingLayers.Shore, Material = material };
        Build(new SceneObject(null, [.. _water.Select(figure => figure.Object), _renderer]));

        Figure Water(Sprite sprite, string layer) => new() { Sprite = sprite.In(biome), Layer = layer, Material = material };
    }

    /// <summary>
    /// Reaches 1.4 to each side and .75 up and down, so a piece at (10, 5) spans 8.6 to 11.4 and
    /// 4.25 to 5.75.
    /// </summary>
    public Box Rectangle => BorderFlatTile.Around(Object.WorldPosition);

    public void Configurate(Cell cell)
    {
        _position = cell;
        Object.Name += cell.ToString();
        CullingManager.Instance?.RegisterStatic(this);
    }

    /// <summary>
    /// The offset moves the edge figure alone; the water stays at the cell.
    /// </summary>
    public void SetSprite(Sprite sprite, int renderOrder, Vector3 offset) => (_renderer.Sprite, _renderer.Order, _renderer.Object.Position) = (sprite, renderOrder, offset);

    public void SetLayer(string? layerName)
    {
        if (!string.IsNullOrEmpty(layerName)) _renderer.Layer = layerName;
    }

    public void OnCullingEnable() => Show(true);

    public void OnCullingDisable() => Show(false);

    protected override void OnDestroyed() => CullingManager.Instance?.DeregisterStatic(this);

    void Show(bool isSeen)
    {
        _renderer.Enabled = isSeen;
        foreach (var water in _water) water.Enabled = isSeen;
    }
}
