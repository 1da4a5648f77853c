namespace Qel.Vo;

/// <summary>The previous look of a tile, which dissolves behind a bright rim when the tile heals.</summary>
public sealed class GroundSpriteAnimationVisual : GroundSpriteVisual
{
    internal const float DissolveSeconds = .35f;

    internal Figure _sr, _rim;
    internal MaskDissolve2D _dissolveAnimation, _rimAnimation;
    bool _isInited;

    internal GroundSpriteAnimationVisual() : base(SortingLayers.Healing)
    {
        _sr = SpriteRenderer.MeshRenderer;
        _sr.Order = 1;
        _rim = new Figure { Layer = SortingLayers.Healing };
        (_rim.Own.Flat, _rim.Own.Flatness) = (0xF4FBB0, 1);
        _dissolveAnimation = new(_sr, Art.reveal_1, new(-.12f, 1));
        _rimAnimation = new(_rim, Art.reveal_1, new(0, 1.12f));
        Object.Attach(_dissolveAnimation);
        Object.Add(_rim.With(_rimAnimation));
    }

    public override IEnumerator<Wait> UpdateVisual()
    {
        if (_isInited && GroundVisual.IsWasHealed())
        {
            for (var fill = 1f; fill > 0;)
            {
                fill -= Clock.Delta / DissolveSeconds;
                _dissolveAnimation.SetFillAmount(fill);
                _rimAnimation.SetFillAmount(fill);
                yield return Wait.Frame;
            }
        }
        else
        {
            // Stores the current look, which the next healing dissolves. This also covers a tile that has dried out again.
            GroundVisual.VisualData.SetSprite(this, GroundVisual.TileObject.Data);
            _isInited = true;
        }
        Object.Active = false;
    }

    public override void SetSprite(Sprite sprite)
    {
        base.SetSprite(sprite);
        (_rim.Sprite, _rim.Material) = (sprite, _sr.Material);
    }

    /// <summary>Does nothing, since this visual always stays above the ground.</summary>
    public override void SetLayer(string? layerName) { }
}
