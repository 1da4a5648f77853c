namespace Qel.Vo;

static class EffectWords
{
    /// <summary>Longer than any that ends by itself.</summary>
    const float LongestSeconds = 2;

    /// <summary>Against what stands in the same row.</summary>
    internal const int InFront = 5, Behind = -5;

    /// <summary>Lets an effect begin there on the field, among the things of its row.</summary>
    internal static T PlayAt<T>(this T effect, Vector3 place, int against = InFront) where T : IPart
    {
        effect.Object.Position = place;
        effect.Object.SortAt(place, against);
        return OpenScene.Place(effect);
    }

    internal static void SortAt(this SceneObject effect, Vector3 place, int against = InFront)
    {
        foreach (var particles in effect.All<Particles>()) particles.Order = ObjectRendersOrderOverrider.GetRenderOrderAt(place) + against;
    }

    /// <summary>Plays it once round a thing, behind and before it. It stays when the thing goes.</summary>
    internal static void PlayBy(this Effect effect, Actor actor)
    {
        var particles = new Particles { Effect = effect, Order = actor.ActorVisual?.CurrentSortingOrder ?? 0 };
        particles.Object.Position = actor.TransformPosition;
        OpenScene.Place(particles.With(new ParticleDestroyer { Duration = LongestSeconds, _isAutoDestroy = true }));
    }
}
