using System.Reflection;

namespace Game.Tests;

public sealed class ArtEffectsTests
{
    const BindingFlags Inner = BindingFlags.Static | BindingFlags.NonPublic;

    public static TheoryData<string, Effect> All =>
    [
        .. typeof(ArtEffects).GetMethods(Inner).Where(make => make.ReturnType == typeof(Effect) && make.GetParameters().Length == 0).Select(make => (make.Name, (Effect)make.Invoke(null, null)!)),
        .. ArtEffects.Own.Select(own => ($"Merge {own.Key}", ArtEffects.Merge(own.Value))),
    ];

    [Theory]
    [MemberData(nameof(All), DisableDiscoveryEnumeration = true)]
    public void Has_all_its_pictures_and_comes_to_an_end(string name, Effect effect)
    {
        Emitter[] emitters = [.. effect.Under, .. effect.Behind, .. effect.Over, .. effect.On];
        Assert.All(emitters.SelectMany(emitter => emitter.Sprites), sprite => Assert.True(sprite.Exists, $"{name}: {sprite.Name}"));
        Assert.InRange(emitters.Sum(emitter => emitter.Count), 0, 35);

        var particles = new Particles { Effect = effect };
        using var game = new HeadlessHost(() => particles);
        game.Run(1);
        if (effect.Loop) particles.Stop(clear: effect.Seconds > 2);
        game.Run(2);
        Assert.False(particles.IsPlaying);
    }
}
