namespace Qel.Vo;

public static partial class GlobalEnums
{
    public enum RewardCondition
    {
        undefined = -1,
        Timer,
        HC_price,
        Free,
        Win_level_times,
    }
}
