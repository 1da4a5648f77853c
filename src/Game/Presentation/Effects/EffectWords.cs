namespace Qel.Vo;

static class EffectWords
{
    /// <summary>Longer than any that ends by itself.</summary>
    const float LongestSeconds = 2;

    /// <summary>Plays it once round a thing, behind and before it. It stays when the thing goes.</summary>
    internal static void PlayBy(this Effect effect, Actor actor)
    {
        var particles = new Particles { Effect = effect, Order = actor.ActorVisual?.CurrentSortingOrder ?? 0 };
        particles.Object.Position = actor.TransformPosition;
        OpenScene.Place(particles.With(new ParticleDestroyer { Duration = LongestSeconds, _isAutoDestroy = true }));
    }
}
