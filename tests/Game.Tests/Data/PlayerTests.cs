using Config.Tests;
using static Qel.Vo.ShopItemConfig.ItemType;

namespace Game.Tests.Data;

/// <summary>A player without a field, with small tables and a clock that tests can set.</summary>
public abstract class PlayerTests : IDisposable
{
    protected const int Prime = 60;

    static readonly BinarySaverBytes _saver = new();

    // The remote configuration takes its defaults from these rows.
    static readonly string[] _needed =
    [
        "ad_reward_free_enabled", "ad_drop_id", "ad_rewards_drop_id", "ad_camp_shop_drop_id", "ad_camp_bubble_drop_id", "ad_offer_watch_price",
        "save_cooldown", "save_sync_cooldown", "offer_show_delay", "energy_refill_tick_time", "energy_refill_tick_price", "max_auto_refilled_energy",
        "energy_refill_tick_amount", "rate_us_first_show_tutorial_state", "reward_comeback_drop_id", "reward_comeback_time", "auto_merge_free_count",
        "ingame_activity_cooldown",
    ];

    static readonly (string, int)[] _settings =
    [
        ("start_gold", 20), ("start_stone", 0), ("start_gems", 30), ("default_gold", 100), ("default_wood", 100), ("default_energy", 60),
        ("ingame_activity_madagascar_start_gold", 30), ("ingame_activity_madagascar_start_stone", 10),
        ("ingame_activity_madagascar_max_gold", 200), ("ingame_activity_madagascar_max_stone", 90),
        ("ingame_activity_atlantis_start_gold", 31), ("ingame_activity_atlantis_start_stone", 11),
        ("ingame_activity_atlantis_max_gold", 201), ("ingame_activity_atlantis_max_stone", 91),
        ("ad_start_animal_power", 60), ("is_ad_enabled", 1), ("ad_count_max", 5), ("ad_pool_2_count_max", 7), ("ad_pool_offer_count_max", 3), ("open_minigames_animal_power", 45),
    ];

    readonly GameRun _run = new();

    protected PlayerTests()
    {
        Tables.Fill(GeneralConfigStorage.Instance,
        [
            .. _settings.Select(setting => new GeneralConfig { ParamName = setting.Item1, ParamValue = $"{setting.Item2}" }),
            .. _needed.Select(name => new GeneralConfig { ParamName = name, ParamValue = "0" }),
        ]);
        Tables.Fill(ProfileLevelConfigStorage.Instance,
            new ProfileLevelConfig { level = 1 }, new ProfileLevelConfig { level = 2, required_expirience = 100 }, new ProfileLevelConfig { level = 3, required_expirience = 150 });
        Tables.Fill(UserBonusConfigStorage.Instance, FreeEnergy, WarmBasket);
        Tables.Fill(ZonesConfigStorage.Instance, new CampSettings { Area_id = 3 }, new CampSettings { Area_id = Prime, Is_Prime = true }, new CampSettings { Area_id = 8 });
        Tables.Fill(ShopConfigsStorage.Instance,
        [
            new ShopItemConfig { shop_item_id = 1, item_type = eggs, level_to_unlock = 1 },
            new ShopItemConfig { shop_item_id = 2, item_type = eggs, level_to_unlock = 3 },
            .. Enumerable.Range(0, 12).Select(i => new ShopItemConfig { shop_item_id = 50 + i, item_type = daily, level_to_unlock = 9, thread = 1 + i / 3, param_1 = "count", value_1 = "2" }),
            Offer(68, "nests", 86400), Offer(69, "nests", 3600), Offer(70, "nests", -1), Offer(71, "nests", -1, ShopItemConfig.AdEnableParamName), Offer(72, "other", 3600),
            Offer(85, "land", -1, "prime_zone_id"),
        ]);
        _run.Start(() => new SceneObject());
        Game.Now = new(2026, 12, 23, 10, 0, 0, TimeSpan.Zero);
        PlayerProfile.Initialize(null);
    }

    protected static UserBonusConfig FreeEnergy { get; } = new() { ID = 9003, BonusType = BonusType.infinite_energy, Lifetime = 360 };
    protected static UserBonusConfig WarmBasket { get; } = new() { ID = 9004, BonusType = BonusType.bird_fast_refill, Lifetime = -1 };
    protected static PlayerProfile Player => PlayerProfile.Instance;

    protected HeadlessHost Game => _run.Host;
    protected IEnumerable<string> Errors => _run.Errors;

    /// <summary>What Hear has noted since the test began, in order.</summary>
    protected List<string> Heard { get; } = [];

    public void Dispose()
    {
        EventObserversDisposer.ClearEventObservers(this);
        _run.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Hear<T>(Func<T, object> tell) where T : EventBase => this.On<T>(e => Heard.Add($"{tell(e)}"));

    protected void Pass(double seconds)
    {
        Game.Now += TimeSpan.FromSeconds(seconds);
        new TimeTickEvent(1).Invoke();
    }

    /// <summary>Ends the game with a save, and starts it again.</summary>
    protected void Restart(double secondsLater = 60)
    {
        new SavePrepareEvent().Invoke();
        var bytes = _saver.SaveData(Player);
        Game.Now += TimeSpan.FromSeconds(secondsLater);
        PlayerProfile.Initialize(Read(bytes));
        new PlayerProfileInitedEvent().Invoke();
    }

    /// <summary>Reads a saved player while the game's clock stands still.</summary>
    internal static PlayerProfile Read(byte[] bytes) => Task.Run(() => _saver.LoadData<PlayerProfile>(bytes)).Result!;

    protected static void GoTo(int levelId) => GameLevelManager.CurLevelInstance = new() { _data = new() { ID = levelId } };

    /// <summary>Sets a private field of a model, as an older save would.</summary>
    protected static void Set(object model, string field, object? value) =>
        model.GetType().GetField(field, System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic)!.SetValue(model, value);

    static ShopItemConfig Offer(int id, string product, int lifetime, string param = "") =>
        new() { shop_item_id = id, item_type = offer, level_to_unlock = 9, android_store_package = product, item_lifetime = lifetime, param_1 = param, value_1 = $"{Prime}" };
}
