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
