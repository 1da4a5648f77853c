namespace Qel.Vo;

/// <summary>All art bundles that can be downloaded later.</summary>
public static class BundlesStorage
{
    /// <summary>Players who update from a version below this one download all bundles again, except local ones.</summary>
    public static string BundlesHardUpdateVersion { get; internal set; } = "0.0.0";

    public static BundleInfo SummerBundle { get; } = new("summer", IsLocal: true);
    public static BundleInfo WinterBundle { get; } = new("winter");
    public static BundleInfo AutumnBundle { get; } = new("autumn");
    public static BundleInfo SpringBundle { get; } = new("spring");
    public static BundleInfo MadagascarBundle { get; } = new("madagascar");
    public static BundleInfo AtlantisBundle { get; } = new("atlantis");
    public static BundleInfo LocalActorsBundle { get; } = new("actors", IsLocal: true);

    public static IReadOnlyList<BundleInfo> GetAllBundles() =>
        [SummerBundle, WinterBundle, AutumnBundle, SpringBundle, MadagascarBundle, AtlantisBundle, LocalActorsBundle];

    public static BundleInfo GetBiomeBundle(Biome biome) => biome switch
    {
        Biome.Summer => SummerBundle,
        Biome.Winter => WinterBundle,
        Biome.Autumn => AutumnBundle,
        Biome.Spring => SpringBundle,
        Biome.Madagascar => MadagascarBundle,
        Biome.Atlantis => AtlantisBundle,
        _ => throw new ArgumentOutOfRangeException(nameof(biome), biome, "No art belongs to this biome alone."),
    };
}
