namespace Qel.Vo;

public static class IngameActivityHelper
{
    /// <summary>What coins and stones are called on a trip.</summary>
    public static ResourceType GetIngameActivityCurrency(this IngameActivityType activityType, ResourceType type) => (activityType, type) switch
    {
        (IngameActivityType.Madagascar, ResourceType.Coin) => ResourceType.MadagascarCoin,
        (IngameActivityType.Madagascar, ResourceType.Stone) => ResourceType.MadagascarStone,
        (IngameActivityType.Atlantis, ResourceType.Coin) => ResourceType.AtlantisCoin,
        (IngameActivityType.Atlantis, ResourceType.Stone) => ResourceType.AtlantisStone,
        _ => type,
    };

    /// <summary>What heals land in the place that is played.</summary>
    public static ActorStaticType GetWaterType() => GameLevelManager.GetInGameActivity() switch
    {
        IngameActivityType.Madagascar => ActorStaticType.MAD_water_1,
        IngameActivityType.Atlantis => ActorStaticType.ATL_water_1,
        _ => ActorStaticType.water_1,
    };

    public static ActorStaticType ToDailyChest(IngameActivityType activityType) => activityType switch
    {
        IngameActivityType.Madagascar => ActorStaticType.MAD_Daily_chest,
        IngameActivityType.Atlantis => ActorStaticType.ATL_Daily_chest,
        _ => ActorStaticType.Daily_chest,
    };

    public static int ToLevelId(IngameActivityType activityType) => activityType switch
    {
        IngameActivityType.Madagascar => 10000,
        IngameActivityType.Atlantis => 20000,
        _ => 0,
    };

    public static IngameActivityType LevelToIngameActivityType(int levelId) => levelId switch
    {
        10000 => IngameActivityType.Madagascar,
        20000 => IngameActivityType.Atlantis,
        _ => IngameActivityType.None,
    };
}
