namespace Config.Tests;

public sealed class GeneralTableTests
{
    static readonly GeneralConfigStorage _general = GeneralConfigStorage.Instance;

    static void Fill(params (string Key, string Value)[] settings) => Tables.Fill(_general,
        [.. settings.Select(setting => new GeneralConfig { ParamName = setting.Key, ParamValue = setting.Value })]);

    [Fact]
    public void Remote_values_fall_back_to_the_table()
    {
        Fill(("start_gold", "20"), ("start_gold", "30"), ("", "7"), ("save_cooldown", "45"), ("ad_offer_watch_price", "0.25"), ("is_ad_enabled", "no"));
        Assert.Equal(20, _general.GetGeneralParam("start_gold"));
        Assert.Equal(45, FirebaseConfigs.GetConfig("save_cooldown").LongValue);
        Assert.Equal(0.25, FirebaseConfigs.GetConfig("ad_offer_watch_price").DoubleValue);
        Assert.False(FirebaseConfigs.GetConfig("is_ad_enabled").BooleanValue);
        Fill(("save_cooldown", "1"));
        Assert.Equal(1, FirebaseConfigs.GetConfig("save_cooldown").LongValue);
        Assert.Null(_general.GetGeneralParam("start_gold"));
    }

    [Fact]
    public void A_resource_without_a_cap_counts_as_coins()
    {
        Assert.Equal("default_wood", _general.GetDefaultResourceParam(ResourceType.Stone));
        Assert.Equal(["GeneralID for type Time can't be found. Returning base value"],
            Tables.LogOf(() => Assert.Equal("default_gold", _general.GetDefaultResourceParam(ResourceType.Time))));
    }
}
