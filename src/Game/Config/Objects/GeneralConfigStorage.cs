namespace Qel.Vo.Configs;

public sealed class GeneralConfigStorage : SettingsStorage<GeneralConfigStorage>
{
    // Settings that the remote configuration can override. The values of this table are the defaults.
    static readonly (string Key, Func<ConfigParam, object> Read)[] _remoteDefaults =
    [
        ("ad_reward_free_enabled", Switch),
        ("ad_drop_id", Whole),
        ("ad_rewards_drop_id", Whole),
        ("ad_camp_shop_drop_id", Whole),
        ("ad_camp_bubble_drop_id", Whole),
        ("ad_count_max", Whole),
        ("ad_pool_2_count_max", Whole),
        ("ad_pool_offer_count_max", Whole),
        ("ad_offer_watch_price", Real),
        ("is_ad_enabled", Switch),
        ("save_cooldown", Whole),
        ("save_sync_cooldown", Whole),
        ("offer_show_delay", Whole),
        ("energy_refill_tick_time", Whole),
        ("energy_refill_tick_price", Whole),
        ("max_auto_refilled_energy", Whole),
        ("energy_refill_tick_amount", Whole),
        ("rate_us_first_show_tutorial_state", Switch),
        ("reward_comeback_drop_id", Whole),
        ("reward_comeback_time", Whole),
        ("auto_merge_free_count", Whole),
        ("ingame_activity_cooldown", Whole),
    ];

    // With 0 for one of these, nothing could be seen, used, earned or opened.
    static readonly string[] _needed =
    [
        "camera_zoom_in", "long_tap_delay", "animal_merge_distance", "animal_on_level_max_count_on_start", "animal_on_level_max_count",
        "default_gold", "default_wood", "default_energy", "max_auto_refilled_energy", "energy_refill_tick_time", "energy_refill_tick_amount",
        "ingame_activity_madagascar_max_gold", "ingame_activity_madagascar_max_stone", "ingame_activity_atlantis_max_gold", "ingame_activity_atlantis_max_stone",
        "candidate_cloud_number", "candidate_ingame_activity_cloud_number",
    ];

    public static string ApplicationStoreLink => Instance.GetGeneralParam("android_store_link")?.StringValue ?? "";

    public override string DefaultConfigFileName => "general";
    public override string OverrideName => "general_override";
    public string ConfigFileName => DefaultConfigFileName;
    public bool CanShowChestRoomHints => PlayerProfile.Instance.CampModel.BirdPointModel.BirdPoints < GetGeneralParam("chest_room_hint_animal_power");

    public override void LoadConfigData(ConfigFilesLoadingLocator locator)
    {
        base.LoadConfigData(locator);
        PassDefaults();
    }

    /// <summary>The setting that holds the initial storage limit of a resource.</summary>
    public string GetDefaultResourceParam(ResourceType resourceType)
    {
        switch (resourceType)
        {
            case ResourceType.Coin: return "default_gold";
            case ResourceType.Stone: return "default_wood";
            case ResourceType.Crystal: return "default_gems";
            case ResourceType.Energy: return "default_energy";
            case ResourceType.MadagascarCoin: return "ingame_activity_madagascar_max_gold";
            case ResourceType.MadagascarStone: return "ingame_activity_madagascar_max_stone";
            case ResourceType.AtlantisCoin: return "ingame_activity_atlantis_max_gold";
            case ResourceType.AtlantisStone: return "ingame_activity_atlantis_max_stone";
            default:
                Log.Warning($"GeneralID for type {resourceType} can't be found. Returning base value");
                return "default_gold";
        }
    }

    public override IEnumerable<string> Faults() =>
        from key in _needed where GetGeneralParam(key)?.FloatValue <= 0 select $"nobody can play with {key} = {GetGeneralParam(key)!.StringValue}";

    /// <summary>Passes the settings in use to the remote configuration as its defaults.</summary>
    internal void PassDefaults()
    {
        foreach (var (key, read) in _remoteDefaults)
            if (GetGeneralParam(key) is { } param) FirebaseConfigs.AddDefault(key, read(param));
    }

    static object Switch(ConfigParam param) => param.BoolValue;

    static object Whole(ConfigParam param) => param.IntValue;

    static object Real(ConfigParam param) => param.FloatValue;
}
