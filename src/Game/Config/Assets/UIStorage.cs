namespace Qel.Vo.Storage;

/// <summary>The pictures that windows show for resources, quests, trips and offers.</summary>
[Path("Storage/UIStorage")]
public sealed class UIStorage : DataAssetSingleton<UIStorage>
{
    internal Dictionary<GlobalEnums.Conditions, Sprite> _questQuestIconsStorage = [];
    internal Dictionary<IngameActivityType, Sprite> _ingameActivityIcons = [], _ingameActivityAvatars = [], _compassIco = [];
    internal Dictionary<ResourceType, Sprite> _resourceIconsStorage = [], _resourcePiles = [];
    internal Dictionary<string, Func<SceneObject>> _offersButtons = [];
    internal Dictionary<ResourceType, Material> _resourceFonts = [];
    internal Dictionary<IngameActivityType, IngameActivityWindowInfo> _ingameActivityWindowSprites = [];

    public Sprite LockIco { get; internal set; }
    public Sprite LockedIngameActivityStateSprite { get; internal set; }
    public IReadOnlyDictionary<IngameActivityType, Sprite> CompassIco => _compassIco;

    /// <summary>The letter style of numbers over the field, for each resource.</summary>
    public IReadOnlyDictionary<ResourceType, Material> ResourceFonts => _resourceFonts;

    public IReadOnlyDictionary<IngameActivityType, IngameActivityWindowInfo> IngameActivityWindowSprites => _ingameActivityWindowSprites;

    public Sprite? GetStorageData(GlobalEnums.Conditions condition) => Find(_questQuestIconsStorage, condition);

    public Sprite? GetStorageData(ResourceType resourceType) => Find(_resourceIconsStorage, resourceType);

    public Sprite? GetResourcePile(ResourceType resourceType) => Find(_resourcePiles, resourceType);

    public Sprite? GetIngameActivityIcon(IngameActivityType type) => Find(_ingameActivityIcons, type);

    public Sprite? GetIngameActivityAvatars(IngameActivityType type) => Find(_ingameActivityAvatars, type);

    public Func<SceneObject>? GetOfferButton(string templateTag) => _offersButtons.GetValueOrDefault(templateTag);

    static Sprite? Find<T>(Dictionary<T, Sprite> pictures, T key) where T : notnull => pictures.TryGetValue(key, out var picture) ? picture : null;
}
