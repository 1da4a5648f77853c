namespace Qel.Vo;

static class EffectWords
{
    /// <summary>Longer than every effect that ends by itself.</summary>
    const float LongestSeconds = 2;

    /// <summary>Drawing order relative to the things in the same row of the field.</summary>
    internal const int InFront = 5, Behind = -5;

    /// <summary>Plays an effect at a place on the field, sorted among the things of that row.</summary>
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

    /// <summary>Plays an effect once around an actor, with parts behind and in front of it. The effect goes on when the actor is removed.</summary>
    internal static void PlayBy(this Effect effect, Actor actor)
    {
        var particles = new Particles { Effect = effect, Order = actor.ActorVisual?.CurrentSortingOrder ?? 0 };
        particles.Object.Position = actor.TransformPosition;
        OpenScene.Place(particles.With(new ParticleDestroyer { Duration = LongestSeconds, _isAutoDestroy = true }));
    }
}
