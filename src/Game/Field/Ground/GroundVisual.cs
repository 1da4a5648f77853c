namespace Qel.Vo;

/// <summary>The look of a tile, with the animation for its healing.</summary>
public sealed class GroundVisual : Component
{
    const int Unknown = -1;

    internal GroundSpriteVisual _sriteElement;
    internal GroundVisualElementBase? _spriteAnimationElement;
    internal Func<ParticleDestroyer> _healEffect;
    int _prevTileType = Unknown;

    internal GroundVisual()
    {
        Build(new SceneObject(null, [
            _sriteElement = new GroundSpriteVisual(),
            _spriteAnimationElement = new GroundSpriteAnimationVisual(),
        ]));
        _healEffect = () => new ParticleDestroyer { Duration = .9f }.With(new Particles { Effect = ArtEffects.Heal() });
    }

    public GroundVisualData VisualData { get; set; } = null!;
    public GroundTileObject TileObject { get; private set; } = null!;

    public void Configurate(GroundTileObject tileObject)
    {
        TileObject = tileObject;
        Object.Scale = new(GroundVisualData.IsMirrored(tileObject.TilePosition) ? -1 : 1, 1, 1);
        _sriteElement.Configurate(this);
        _spriteAnimationElement?.Configurate(this);
        if (Object.IsAwake) Run(UpdateVisual());
    }

    public IEnumerator<Wait> UpdateVisual()
    {
        var isHealed = IsWasHealed();
        if (isHealed && _spriteAnimationElement != null) _spriteAnimationElement.Object.Active = true;
        yield return Wait.For(_sriteElement.UpdateVisual());
        if (_spriteAnimationElement != null) yield return Wait.For(_spriteAnimationElement.UpdateVisual());
        if (isHealed) yield return Wait.For(HealEffect());
        _prevTileType = (int)TileObject.Data.TileType;
    }

    /// <summary>Whether the tile has healed since the last update. False for its first look.</summary>
    public bool IsWasHealed()
    {
        var type = TileObject.Data.TileType;
        return _prevTileType != Unknown && _prevTileType != (int)type && type == GlobalEnums.TileType.alive;
    }

    public IEnumerator<Wait> HealEffect()
    {
        var effect = _healEffect().PlayAt(Object.WorldPosition);
        effect.DestroyOnFinish();
        yield return Wait.Seconds(effect.Duration);
    }
}
