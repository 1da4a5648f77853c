namespace Config.Tests;

public sealed class GeneralTableTests
{
    static readonly GeneralConfigStorage _general = GeneralConfigStorage.Instance;

    static readonly string[] _remote =
    [
        "ad_reward_free_enabled", "ad_drop_id", "ad_rewards_drop_id", "ad_camp_shop_drop_id", "ad_camp_bubble_drop_id", "ad_count_max", "ad_pool_2_count_max",
        "ad_pool_offer_count_max", "ad_offer_watch_price", "is_ad_enabled", "save_cooldown", "save_sync_cooldown", "offer_show_delay", "energy_refill_tick_time",
        "energy_refill_tick_price", "max_auto_refilled_energy", "energy_refill_tick_amount", "rate_us_first_show_tutorial_state", "reward_comeback_drop_id",
        "reward_comeback_time", "auto_merge_free_count", "ingame_activity_cooldown",
    ];

    static void Fill(params (string Key, string Value)[] settings) => Tables.Fill(_general,
        [.. settings.Concat(_remote.Select(key => (key, "1"))).Select(setting => new GeneralConfig { ParamName = setting.Item1, ParamValue = setting.Item2 })]);

    [Fact]
    public void Remote_values_fall_back_to_the_table()
    {
        Fill(("start_gold", "20"), ("start_gold", "30"), ("", "7"), ("save_cooldown", "45"), ("ad_offer_watch_price", "0.25"), ("is_ad_enabled", "no"));
        Assert.Equal(20, _general.GetGeneralParam("start_gold"));
        Assert.Equal(45, FirebaseConfigs.GetConfig("save_cooldown").LongValue);
        Assert.Equal(0.25, FirebaseConfigs.GetConfig("ad_offer_watch_price").DoubleValue);
        Assert.False(FirebaseConfigs.GetConfig("is_ad_enabled").BooleanValue);
        Fill();
        Assert.Equal(1, FirebaseConfigs.GetConfig("save_cooldown").LongValue);
        Assert.Null(_general.GetGeneralParam("start_gold"));
    }

    [Fact]
    public void A_wrong_value_is_named_and_the_old_settings_stay()
    {
        Fill(("save_cooldown", "45"));
        Assert.Contains("ad_drop_id: 'often'", Assert.Throws<FormatException>(() => Fill(("save_cooldown", "46"), ("ad_drop_id", "often"))).Message);
        Assert.Contains("ad_reward_free_enabled", Assert.Throws<KeyNotFoundException>(() => Tables.Fill(_general, new GeneralConfig())).Message);
        Assert.Equal((45, 45L), (_general.GetGeneralParam("save_cooldown")!.IntValue, FirebaseConfigs.GetConfig("save_cooldown").LongValue));
    }

    [Fact]
    public void A_resource_without_a_cap_counts_as_coins()
    {
        Assert.Equal("default_wood", _general.GetDefaultResourceParam(ResourceType.Stone));
        Assert.Equal(["GeneralID for type Time can't be found. Returning base value"],
            Tables.LogOf(() => Assert.Equal("default_gold", _general.GetDefaultResourceParam(ResourceType.Time))));
    }
}
