namespace Qel.Vo;

/// <summary>The effects for water in one type of place.</summary>
public sealed record WaterVFXParticles(Func<WaterDrop> Drop, Func<ParticleDestroyer> Splash)
{
    const float SplashSeconds = .9f;

    /// <summary>Water for the camp, coconut milk for the isle, bubbling mint for the reef.</summary>
    internal static IReadOnlyDictionary<IngameActivityType, WaterVFXParticles> All { get; } = new Dictionary<IngameActivityType, WaterVFXParticles>
    {
        [IngameActivityType.None] = In(null),
        [IngameActivityType.Madagascar] = In("cream"),
        [IngameActivityType.Atlantis] = In("mint"),
    };

    internal static WaterVFXParticles Current => All.GetValueOrDefault(GameLevelManager.GetInGameActivity()) ?? All[IngameActivityType.None];

    static WaterVFXParticles In(string? palette)
    {
        var (trail, splash) = (Coloured(ArtEffects.Drop(), palette), Coloured(ArtEffects.Splash(), palette));
        return new(
            () => new(palette == null ? Art.fx_drop : Art.fx_drop.In(palette), trail),
            () => new ParticleDestroyer { Duration = SplashSeconds }.With(new Particles { Effect = splash }));
    }

    static Effect Coloured(Effect effect, string? palette) => palette == null ? effect : effect with
    {
        Under = [.. effect.Under.Select(bit => bit.In(palette))],
        Behind = [.. effect.Behind.Select(bit => bit.In(palette))],
        Over = [.. effect.Over.Select(bit => bit.In(palette))],
    };
}
