namespace Qel.Vo;

/// <summary>Effects that belong to no object, with the names of their templates in the store.</summary>
[Path("Storage/VFXStorage")]
public sealed class VFXStorage : DataAssetSingleton<VFXStorage>
{
    static readonly Vector3 _tapOffset = new(.091f, .332f, 0);

    public string EnemyEvaporation { get; } = "Prefabs/VFX/FX_EnemyEvaporation";
    public string EnemyLock { get; } = "Prefabs/VFX/FX_EnemyLock";
    public string DoubleTapTemplate { get; } = "Prefabs/VFX/FX_DoubleTap";

    /// <summary>Dust below landing things and opened zones.</summary>
    internal string ZoneOpened { get; } = "Prefabs/VFX/FX_ZoneOpened";
    internal string Landing { get; } = "Prefabs/VFX/FX_Landing";

    /// <summary>Trails play until their object is destroyed.</summary>
    public string FlyPathEffect { get; } = "Prefabs/VFX/FX_FlyPath";
    public string StarTrailFlyEffect { get; } = "Prefabs/VFX/FX_StarTrail";

    /// <summary>Does not end by itself: call DestroyOnFinish.</summary>
    public string DailyItemEffect { get; } = "Prefabs/VFX/FX_DailyItem";

    public static SceneObject InstantiateVFX(string vfxPath, Vector3 position) => Make(vfxPath).PlayAt(position);

    public static SceneObject InstantiateVFX(string vfxPath, SceneObject parent)
    {
        var effect = Make(vfxPath);
        parent.Add(effect);
        return effect;
    }

    /// <summary>Creates the effect for the end of a trip.</summary>
    public static SceneObject InstantiateIngameActivityVFX(IngameActivityType type, SceneObject parent) => OfActivity("FX_ActivityEnd", type, parent);

    /// <summary>Creates the effect for a trip's points that fly to their bar.</summary>
    public static SceneObject InstantiateIngameActivityProgressVFX(IngameActivityType type, SceneObject parent) => OfActivity("FX_ActivityProgress", type, parent);

    public static SceneObject InstantiateIngameActivityProgressGlowVFX(IngameActivityType type, SceneObject parent) => OfActivity("FX_ActivityProgressGlow", type, parent);

    internal static void PlayDoubleTap(Vector3 place) => InstantiateVFX(Instance.DoubleTapTemplate, place + _tapOffset);

    /// <summary>Registers the templates of all effects in the store.</summary>
    internal static void List()
    {
        var storage = new VFXStorage();
        Store.Add(new Dictionary<string, Func<VFXStorage>> { [PathAttributeHelper.PathOf(typeof(VFXStorage))] = () => storage });
        Store.Add(new Dictionary<string, Func<VFXPoolElem>>
        {
            [PathAttributeHelper.PathOf(VFXType.BubblePop)] = () => new(ArtEffects.Pop()),
            [PathAttributeHelper.PathOf(VFXType.BonusMerge)] = () => new(ArtEffects.MergeFive()),
            [PathAttributeHelper.PathOf(VFXType.DiscoveryClaim)] = () => new(ArtEffects.Claim()),
        });
        Store.Add(new Dictionary<string, Func<SceneObject>>
        {
            [storage.EnemyEvaporation] = () => Once(ArtEffects.BugEnd()),
            [storage.EnemyLock] = () => Once(ArtEffects.Wither()),
            [storage.DoubleTapTemplate] = () => Once(ArtEffects.Tap()),
            [storage.Landing] = () => Once(ArtEffects.Land()),
            [storage.ZoneOpened] = () => Once(ArtEffects.Zone()),
            [storage.DailyItemEffect] = () => Once(ArtEffects.Land(), endsItself: false),
            [storage.FlyPathEffect] = () => new(new Particles { Effect = ArtEffects.CoinTrail() }),
            [storage.StarTrailFlyEffect] = () => new(new Particles { Effect = ArtEffects.StarTrail() }),
        });
        foreach (var trip in new[] { IngameActivityType.Madagascar, IngameActivityType.Atlantis })
            Store.Add(new Dictionary<string, Func<SceneObject>>
            {
                [PathOf("FX_ActivityEnd", trip)] = () => new(new Particles { Effect = ArtEffects.Firework() }),
                [PathOf("FX_ActivityProgress", trip)] = () => new(new Particles { Effect = ArtEffects.StarTrail() }),
                [PathOf("FX_ActivityProgressGlow", trip)] = () => new(new Particles { Effect = ArtEffects.Counted() }),
            });
    }

    static SceneObject Make(string path) => Store.New<SceneObject>(path) ?? throw new ArgumentException($"No effect is listed as \"{path}\".", nameof(path));

    static SceneObject OfActivity(string name, IngameActivityType type, SceneObject parent) => InstantiateVFX(PathOf(name, type), parent);

    static string PathOf(string name, IngameActivityType type) => $"Prefabs/VFX/{name}_{type}";

    static SceneObject Once(Effect effect, bool endsItself = true) =>
        new SceneObject(new Particles { Effect = effect }).With(new ParticleDestroyer { Duration = (float)effect.Seconds + .2f, _isAutoDestroy = endsItself });
}
