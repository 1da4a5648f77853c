namespace Qel.Vo;

/// <summary>Effects that belong to no object.</summary>
public sealed partial class VFXStorage
{
    static readonly Vector3 _tapOffset = new(.091f, .332f, 0);

    /// <summary>Where an actor was tapped twice.</summary>
    internal static void PlayDoubleTap(Vector3 place)
    {
        var effect = new Particles { Effect = ArtEffects.Tap() };
        effect.Object.Position = place + _tapOffset;
        effect.Object.Attach(new ParticleDestroyer { Duration = 1, _isAutoDestroy = true });
        OpenScene.Place(effect);
    }
}
