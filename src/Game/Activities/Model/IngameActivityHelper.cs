namespace Qel.Vo;

public static class IngameActivityHelper
{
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
