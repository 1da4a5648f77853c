namespace Qel.Vo;

public static partial class GlobalEnums
{
    public enum EventType
    {
        undefined = -1,
        merge_static_object = 0,
        merge_dynamic_object = 1,
        tile_unlock = 2,
        extra_water = 3,
        timer = 4,
        harvest = 5,
        tap = 6,
        daily = 7,
        camp_zone_unlock = 8,
        user_bonus = 9,
        bonus_bubble = 10,
        daily_madagascar = 11,
        reward_comeback = 12,
        enter_reward = 13,
        daily_atlantis = 14,
    }
}
