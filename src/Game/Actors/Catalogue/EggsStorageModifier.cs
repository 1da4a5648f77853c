namespace Qel.Vo;

/// <summary>The pictures of an egg for each place in a nest.</summary>
public sealed class EggsStorageModifier : ActorStorageModifier
{
    public enum NestEggType { leftEgg, midEgg, rightEgg }

    internal Sprite? _leftEgg, _rightEgg, _centerEgg;

    public Sprite? GetEggReferenceByType(NestEggType nestEggType) => nestEggType switch
    {
        NestEggType.leftEgg => _leftEgg,
        NestEggType.midEgg => _centerEgg,
        NestEggType.rightEgg => _rightEgg,
        _ => throw new ArgumentOutOfRangeException(nameof(nestEggType)),
    };

    public void SetEggSprite(Figure renderer, NestEggType nestEggType, Action? onSpriteLoaded = null)
    {
        if (GetEggReferenceByType(nestEggType) is not { } sprite) return;
        renderer.Sprite = sprite;
        onSpriteLoaded?.Invoke();
    }
}
