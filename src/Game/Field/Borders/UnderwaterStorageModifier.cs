namespace Qel.Vo;

/// <summary>What is seen of a thing below the water.</summary>
public sealed class UnderwaterStorageModifier : ActorStorageModifier
{
    internal Sprite? _underwaterSprite;

    public Sprite? UnderwaterSprite => _underwaterSprite is { Exists: true } ? _underwaterSprite : null;
}
