namespace Qel.Vo;

static class EffectWords
{
    /// <summary>Longer than any that ends by itself.</summary>
    const float LongestSeconds = 2;

    /// <summary>Plays it once on the field.</summary>
    internal static void PlayAt(this Effect effect, Vector3 place)
    {
        var particles = new Particles { Effect = effect };
        particles.Object.Position = place;
        OpenScene.Place(particles.With(new ParticleDestroyer { Duration = LongestSeconds, _isAutoDestroy = true }));
    }
}
