namespace Qel.Vo;

/// <summary>The current look of a tile.</summary>
public class GroundSpriteVisual : GroundVisualElementBase, IGroundVisualSet
{
    internal SpriteMeshWrapper _spriteRenderer;
    Figure? _flowers;

    internal GroundSpriteVisual(string layer = SortingLayers.Ground) =>
        Build(new SceneObject(new Figure { Layer = layer }).With(_spriteRenderer = new()));

    public SpriteMeshWrapper SpriteRenderer => _spriteRenderer;

    public override IEnumerator<Wait> UpdateVisual()
    {
        var (look, tile) = (GroundVisual.VisualData, GroundVisual.TileObject.Data);
        look.SetSprite(this, tile);
        Plant(look.FlowersOn(tile));
        yield break;
    }

    public virtual void SetSprite(Sprite sprite) => _spriteRenderer.Sprite = sprite;

    public virtual void SetPosition(Vector3 pos) => Object.Position = pos;

    public virtual void SetLayer(string? layerName)
    {
        if (!string.IsNullOrEmpty(layerName)) _spriteRenderer.MeshRenderer.Layer = layerName;
    }

    // The figure is created only when needed, since most tiles never have flowers.
    void Plant(Sprite flowers)
    {
        if (_flowers == null && flowers == default) return;
        if (_flowers == null) Object.Add(_flowers = new Figure { Layer = SortingLayers.Flowers, Material = _spriteRenderer.MeshRenderer.Material });
        _flowers.Sprite = flowers;
    }
}
