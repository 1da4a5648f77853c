using Engine;
using Qel.Vo;

namespace Gallery;

/// <summary>Every effect of the game, with the thing that belongs to it.</summary>
static class Scenes
{
    /// <summary>An effect, its thing, and its duration.</summary>
    internal sealed record Scene(string Name, Effect Effect, string? Thing, double Length = 0)
    {
        internal float Seconds => (float)(Length > 0 ? Length : Effect.Seconds);
    }

    internal static readonly Scene[] OnField =
    [
        .. ArtEffects.Own.Select(own => new Scene($"merge {own.Key}", ArtEffects.Merge(own.Value), own.Key switch
        {
            "flowers" => "flower-bush-5", "stones" => "rock-5", "wood" => "log-2", "coins" => "coins-3",
            "crystals" => "crystals-2", "water" => "water-3", "birds" => "duck-3", _ => "nest-eggs",
        })),
        new("merge five", ArtEffects.MergeFive(), "flower-bush-5"),
        new("land", ArtEffects.Land(), "chest-2"),
        new("tap", ArtEffects.Tap(), "flower-bush-2"),
        new("refuse", ArtEffects.Refuse(), "rock-3"),
        new("drop", ArtEffects.Drop(), null, .6),
        new("splash", ArtEffects.Splash(), null),
        new("heal", ArtEffects.Heal(), null),
        new("hatch", ArtEffects.Hatch(), "chicken-1"),
        new("cloud open", ArtEffects.CloudOpen(), "cloud"),
        new("zone", ArtEffects.Zone(), null),
        new("chest", ArtEffects.Chest(), "chest-open"),
        new("pop", ArtEffects.Pop(), null),
        new("build", ArtEffects.Build(), "birdhouse-2", 1),
        new("peck", ArtEffects.Peck(), null),
        new("bug end", ArtEffects.BugEnd(), null),
        new("wither", ArtEffects.Wither(), "bug-2"),
        new("sleep", ArtEffects.Sleep(), "chicken-asleep", 3),
        new("rain", ArtEffects.Rain(), null, 1),
        new("wave", ArtEffects.Wave(), null),
    ];

    internal static readonly Scene[] InWindow =
    [
        new("coin trail", ArtEffects.CoinTrail(), "icon-coin", .5),
        new("star trail", ArtEffects.StarTrail(), "icon-star", .8),
        new("counted", ArtEffects.Counted(), "icon-coin"),
        new("glow", ArtEffects.Glow(), null, 1.4),
        new("claim", ArtEffects.Claim(), "duck-3"),
        new("confetti", ArtEffects.Confetti(), null, 1.9),
        new("firework", ArtEffects.Firework(), null),
    ];
}
