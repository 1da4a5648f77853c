namespace Qel.Vo;

/// <summary>The light of each biome over the day, and the objects that create it in a scene.</summary>
static class Daylight
{
    const float Dawn = .235f, Sunrise = .285f, Morning = .36f, Afternoon = .68f, Evening = .755f, Sunset = .81f, Dusk = .865f, Night = .92f;

    static readonly string[] _lampPictures = ["glowcap", "lantern-tree", "moon-tree", "old-tree-glowcap", "seed-lantern", "seed-moon", "grill-1", "grill-2"];

    static readonly Dictionary<Biome, Gradient> _biomeDaylight = new()
    {
        [Biome.All] = Day(night: 0x9ABAF8, sunrise: 0xFFE8E4, evening: 0xFFEBD4, sunset: 0xFFD4DE),
        [Biome.Spring] = Day(night: 0xA2BCF8, sunrise: 0xFFE8EE, evening: 0xFFEEDE, sunset: 0xFFD6E6),
        [Biome.Autumn] = Day(night: 0xA2B2F2, sunrise: 0xFFE6D8, evening: 0xFFE4CA, sunset: 0xFFCCD2),
        [Biome.Winter] = Day(night: 0x9CBEF8, sunrise: 0xFFEEF4, evening: 0xFFECE4, sunset: 0xF2C8EA),
        [Biome.Madagascar] = Day(night: 0x92B2F2, sunrise: 0xFFE6D0, evening: 0xFFE2C0, sunset: 0xFFBCC8),
        [Biome.Atlantis] = Day(night: 0xC4B8E6, sunrise: 0xE4F4F4, evening: 0xF4ECE0, sunset: 0xD4C2F4),
    };

    /// <summary>The material of everything that stands on the ground. A higher share of the night's tint would turn white birds and eggs grey.</summary>
    internal static Material Things { get; } = new("things in the light of day") { TintShare = .35f };

    internal static Material Clouds { get; } = new("clouds") { TintShare = .7f };

    /// <summary>The material of lit windows, which fill with warm light in the dark.</summary>
    internal static Material Windows { get; } = new("windows") { Flat = 0xFFD964 };

    /// <summary>The material of things that shine by themselves. Daylight hardly changes them.</summary>
    internal static Material Lamps { get; } = new("lamps") { TintShare = .2f };

    internal static Material MaterialOf(Sprite? picture) =>
        picture is { Name: { } name } && Array.Exists(_lampPictures, name.StartsWith) ? Lamps : Things;

    internal static Gradient Of(Biome biome) => _biomeDaylight.GetValueOrDefault(biome) ?? _biomeDaylight[Biome.All];

    internal static SceneObject New()
    {
        var emitter = new GameTimeEmitter();
        return new SceneObject(emitter).With(new GameTimeSimulation(emitter), new DaylightSource { sharedMaterial = [Things, Clouds, Lamps] }, new DaytimeMaterialEffect { _isDayEffect = true, _targetMaterial = Windows });
    }

    // For most of the day things have their own colours. The night stays bright enough to play.
    static Gradient Day(Colour night, Colour sunrise, Colour evening, Colour sunset)
    {
        var dusk = night.Towards(sunset, .4f);
        return new((night, 0), (night, .19f), (dusk, Dawn), (sunrise, Sunrise), (Colour.White, Morning), (Colour.White, Afternoon), (evening, Evening), (sunset, Sunset), (dusk, Dusk), (night, Night));
    }
}
