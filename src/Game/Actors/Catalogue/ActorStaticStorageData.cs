namespace Qel.Vo;

public sealed class ActorStaticStorageData(ActorStaticType actorStaticType) : ActorStorageData
{
    /// <summary>The scale for things on four tiles. Their lines are drawn thinner, so that they match those of other things.</summary>
    internal const float LargeScale = 1.75f;
    const string LargeLines = "svg{stroke-width:3.4;--thin:2.6}";

    internal Vector2 _customSpriteSize;
    internal bool _isLarge;
    (Biome Biome, Sprite? Sprite)? _onField;

    public ActorStaticType ActorStaticType { get; } = actorStaticType;
    public override Enum ActorType => field ??= ActorStaticType;
    public bool HaveCustomSpriteSize => _customSpriteSize.LengthSquared() > 1e-10f;
    public Vector2 CustomSpriteSize => _customSpriteSize;

    internal override Sprite? GetFieldSprite()
    {
        var biome = GameLevelManager.ShownBiome;
        if (_onField is not { } known || known.Biome != biome) _onField = known = (biome, Dress(GetIcon(), biome));
        return known.Sprite;
    }

    // Colours plants for the season.
    Sprite? Dress(Sprite? picture, Biome biome)
    {
        var seasonal = picture?.In(biome);
        return _isLarge ? seasonal?.In(LargeLines) : seasonal;
    }
}
