namespace Qel.Vo;

/// <summary>Stores the sprite for the underwater part of a thing.</summary>
public sealed class UnderwaterStorageModifier : ActorStorageModifier
{
    internal Sprite? _underwaterSprite;

    public Sprite? UnderwaterSprite => _underwaterSprite is { Exists: true } ? _underwaterSprite : null;
}
