/*
 * Translates between a place, which is the camp (None), Madagascar or Atlantis, and the things
 * that differ there, such as currency, water, chests, building sites, level ids and biomes. Most
 * methods are plain switches, while the water, the pictures and the reward list also depend on the
 * running game or the profile. A new trip needs an arm in each switch. Without one,
 * GetConstructionType and ToBiome throw, the progress type becomes Madagascar's, and the other
 * lookups by place treat it like the camp or leave the resource unchanged.
 */
namespace Qel.Vo;

public static class IngameActivityHelper
{
    /// <summary>Turns coins or stones of any place into those of this one.</summary>
    public static ResourceType GetIngameActivityCurrency(this IngameActivityType activityType, ResourceType type) => (activityType, type) switch
    {
        (IngameActivityType.Madagascar, ResourceType.Coin or ResourceType.AtlantisCoin) => ResourceType.MadagascarCoin,
        (IngameActivityType.Madagascar, ResourceType.Stone or ResourceType.AtlantisStone) => ResourceType.MadagascarStone,
        (IngameActivityType.Atlantis, ResourceType.Coin or ResourceType.MadagascarCoin) => ResourceType.AtlantisCoin,
        (IngameActivityType.Atlantis, ResourceType.Stone or ResourceType.MadagascarStone) => ResourceType.AtlantisStone,
        (IngameActivityType.None, ResourceType.MadagascarCoin or ResourceType.AtlantisCoin) => ResourceType.Coin,
        (IngameActivityType.None, ResourceType.MadagascarStone or ResourceType.AtlantisStone) => ResourceType.Stone,
        _ => type,
    };

    /// <summary>The trip that a row of the shop belongs to, if any.</summary>
    public static IngameActivityType? ToIngameActivityType(this ShopItemConfig? shopItemConfig) =>
        shopItemConfig?.Params.GetParam(ShopItemConfig.IngameActivityFilterParam)?.GetEnumValue<IngameActivityType>();

    /// <summary>The list that keeps bought goods until the player collects them. When the trip of a row has ended, its goods go to the camp.</summary>
    public static UncollectedRewardsModel GetRewardModelByIngameActivity(this ShopItemConfig? shopItemConfig) =>
        shopItemConfig.ToIngameActivityType() is { } trip && PlayerProfile.Instance.IngameActivityModel.GetActivityItem(trip) is { } item
            ? item.UncollectedRewards
            : PlayerProfile.Instance.CampModel.UnclaimedTrailerRewards;

    /// <summary>
    /// Reads the entry by its key with no fallback here, so each activity type passed in needs its
    /// own pictures in UIStorage.
    /// </summary>
    internal static IngameActivityWindowInfo GetPictures(this IngameActivityType activityType) => UIStorage.Instance._ingameActivityWindowSprites[activityType];

    /// <summary>Whether the resource counts as points for the prize road of a trip.</summary>
    public static bool IsIngameActivityProcessResource(ResourceType type) => type is ResourceType.MadagascarProgress or ResourceType.AtlantisProgress;

    /// <summary>
    /// Every item that is not for Atlantis gets Madagascar's progress, even one whose type is None,
    /// so pass only items of real trips. The two results are the resources that
    /// IsIngameActivityProcessResource accepts.
    /// </summary>
    public static ResourceType GetIngameActivityProgressType(IngameActivityItem item) =>
        item.ActivityType == IngameActivityType.Atlantis ? ResourceType.AtlantisProgress : ResourceType.MadagascarProgress;

    /// <summary>The water that heals land in the current place.</summary>
    public static ActorStaticType GetWaterType() => GameLevelManager.GetInGameActivity() switch
    {
        IngameActivityType.Madagascar => ActorStaticType.MAD_water_1,
        IngameActivityType.Atlantis => ActorStaticType.ATL_water_1,
        _ => ActorStaticType.water_1,
    };

    /// <summary>
    /// Takes the place as an argument, unlike GetWaterType, so it also works for a place the player
    /// is not in. None gets the camp's chest.
    /// </summary>
    public static ActorStaticType ToDailyChest(IngameActivityType activityType) => activityType switch
    {
        IngameActivityType.Madagascar => ActorStaticType.MAD_Daily_chest,
        IngameActivityType.Atlantis => ActorStaticType.ATL_Daily_chest,
        _ => ActorStaticType.Daily_chest,
    };

    /// <summary>The building site for this place.</summary>
    public static ActorStaticType GetConstructionType(IngameActivityType activityType) => activityType switch
    {
        IngameActivityType.None => ActorStaticType.Birdhouse_construction,
        IngameActivityType.Madagascar => ActorStaticType.MAD_Birdhouse_construction,
        IngameActivityType.Atlantis => ActorStaticType.ATL_Birdhouse_construction,
        _ => throw new ArgumentOutOfRangeException(nameof(activityType), activityType, "Nothing is built there"),
    };

    /// <summary>
    /// The ids must agree with LevelToIngameActivityType, which reads them back: Madagascar gives
    /// 10000, and 10000 gives Madagascar. All that is not a trip becomes 0.
    /// </summary>
    public static int ToLevelId(IngameActivityType activityType) => activityType switch
    {
        IngameActivityType.Madagascar => 10000,
        IngameActivityType.Atlantis => 20000,
        _ => 0,
    };

    /// <summary>
    /// None has no biome here and throws, so check that there is a trip before calling.
    /// </summary>
    public static Biome ToBiome(IngameActivityType activityType) => activityType switch
    {
        IngameActivityType.Madagascar => Biome.Madagascar,
        IngameActivityType.Atlantis => Biome.Atlantis,
        _ => throw new ArgumentOutOfRangeException(nameof(activityType), activityType, "No trip goes there."),
    };

    /// <summary>
    /// Only the exact ids count as trips, so 10001 gives None just as level 7 does. For such levels
    /// the way back through ToLevelId gives 0, not the level that was passed in.
    /// </summary>
    public static IngameActivityType LevelToIngameActivityType(int levelId) => levelId switch
    {
        10000 => IngameActivityType.Madagascar,
        20000 => IngameActivityType.Atlantis,
        _ => IngameActivityType.None,
    };
}
