using Qel.Vo.Storage;

namespace Qel.Vo;

/// <summary>Lists the data assets that windows and the start of the game load by path.</summary>
static class AssetCatalogue
{
    static readonly (ResourceType Resource, uint Ink)[] _inks =
    [
        (ResourceType.Coin, 0x8A4B12), (ResourceType.Stone, 0x6E2A1F), (ResourceType.Crystal, 0x1B4B82), (ResourceType.Energy, 0x1F5B3F),
        (ResourceType.MadagascarCoin, 0x6B3A2A), (ResourceType.MadagascarStone, 0x7B2F14), (ResourceType.AtlantisCoin, 0x3F3A78), (ResourceType.AtlantisStone, 0x70275E),
    ];

    internal static void List()
    {
        Store.Add(new Dictionary<string, Func<UIStorage>> { [PathAttributeHelper.PathOf(typeof(UIStorage))] = Interface });
        Store.Add(new Dictionary<string, Func<BuildSettingsStorage>> { [PathAttributeHelper.PathOf(typeof(BuildSettingsStorage))] = () => new() });
        Store.Add(new Dictionary<string, Func<LevelsCatalog>> { ["Levels/LevelsCatalog"] = Levels });
        DrawnPlaces.List();
    }

    static LevelsCatalog Levels() => new()
    {
        _levels =
        [
            Place(GameLevelManager.CampLevelID, Biome.Summer, "Levels/Camp"),
            .. DrawnPlaces.Levels().Select(level => Place(level.Key, DrawnPlaces.SeasonOf(level.Value), $"Levels/Level{level.Key}")),
            Place(IngameActivityHelper.ToLevelId(IngameActivityType.Madagascar), Biome.Madagascar, "Levels/Madagascar"),
            Place(IngameActivityHelper.ToLevelId(IngameActivityType.Atlantis), Biome.Atlantis, "Levels/Atlantis"),
        ],
    };

    static LevelsCatalog.Level Place(int id, Biome biome, string preset) =>
        new() { _levelId = id, _biome = biome, _levelPresetResource = preset, _environmentSceneName = $"Environment{biome}", IsNeedGenerateDecoration = true };

    static UIStorage Interface()
    {
        var pictures = PictureList.Read();
        return new()
        {
            _resourceIconsStorage = Of<ResourceType>(PictureList.Resource),
            _questQuestIconsStorage = Of<GlobalEnums.Conditions>(PictureList.Condition),
            _resourcePiles = new() { [ResourceType.Coin] = Art.coins_3, [ResourceType.Crystal] = Art.crystals_3, [ResourceType.Energy] = Art.energy_bun },
            _resourceFonts = _inks.ToDictionary(ink => ink.Resource, ink => new Material($"numbers of {ink.Resource}") { Outline = ink.Ink }),
            _ingameActivityIcons = new() { [IngameActivityType.Madagascar] = Art.icon_isle_points, [IngameActivityType.Atlantis] = Art.icon_reef_points },
            _ingameActivityAvatars = new() { [IngameActivityType.Madagascar] = Art.zuri, [IngameActivityType.Atlantis] = Art.octavia },
            _compassIco = new()
            {
                [IngameActivityType.None] = Art.chest_10, [IngameActivityType.Madagascar] = Art.icon_isle_points, [IngameActivityType.Atlantis] = Art.icon_reef_points,
            },
            LockIco = Art.icon_lock,
            LockedIngameActivityStateSprite = Art.ui_view_soon,
            _offersButtons = new() { ["offer_sign_60"] = () => Picture(CampMarkForSale.PictureOf(60)), ["offer_sign_61"] = () => Picture(CampMarkForSale.PictureOf(61)) },
            _ingameActivityWindowSprites = new()
            {
                [IngameActivityType.Madagascar] = Trip(Art.ui_view_isle, Art.balloon, Art.icon_isle_points),
                [IngameActivityType.Atlantis] = Trip(Art.ui_view_reef, Art.reef_boat, Art.icon_reef_points),
            },
        };

        Dictionary<T, Sprite> Of<T>(string kind) where T : struct, Enum =>
            Enum.GetValues<T>().Where(value => pictures.ContainsKey((kind, Number(value)))).ToDictionary(value => value, value => pictures[(kind, Number(value))]);
    }

    // Each row of pictures has the same order: what to do on the trip, what it earns, which land it opens.
    static IngameActivityWindowInfo Trip(Sprite view, Sprite way, Sprite points) => new()
    {
        PlayEventSprite = Art.icon_merge, EarnRewardSprite = points, OpenNewZoneSprite = Art.zone_sign_ready,
        TrophyRoadPlayEventSprite = points, TrophyRoadEarnRewardSprite = Art.surprise_1, TrophyRoadOpenNewZoneSprite = Art.trailer,
        SpecialPlayEventSprite = way, SpecialEarnRewardSprite = Art.carving_bird, SpecialOpenNewZoneSprite = Art.carving_sign,
        _ingameActivityWindowSprites = new()
        {
            [IngameActivityWindowInfo.IngameActivitySpriteType.StateWindow] = view, [IngameActivityWindowInfo.IngameActivitySpriteType.TradeWindow] = way,
        },
    };

    static int Number<T>(T value) where T : struct, Enum => Convert.ToInt32(value, CultureInfo.InvariantCulture);
}
