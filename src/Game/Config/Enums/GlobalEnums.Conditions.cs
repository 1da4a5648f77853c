namespace Qel.Vo;

public static partial class GlobalEnums
{
    public enum Conditions
    {
        get_object = 0,
        get_object_all = 1,
        time = 2,
        heal = 3,
        get_dynamic_object = 4,
        merge = 5,
        use = 6,
        score = 7,
        merge_on_dry_tile = 8,
        merge_on_dead_tile = 9,
        tap_dynamic = 10,
        get_dynamic_all = 11,
        activate = 12,
        spend_resources = 13,
        sell_actor = 14,
        merge_5 = 15,
        harvest = 16,
        complete_level = 17,
        harvest_chain = 18,
        merge_chain = 19,
        sell_coins = 20,
        germinate = 21,
        merge_any = 22,
        merge_any_5 = 23,
        spend_bird_energy = 24,
        harvest_chain_any = 25,
    }
}
