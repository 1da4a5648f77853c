namespace Qel.Vo.Data;

/// <summary>Counts how many video ads each part of the game may still offer.</summary>
[Serializable]
public sealed class AdModel : IPlayerModel
{
    public const string AdCountMaxParam = "ad_count_max";
    public const string AdPool2CountMaxParam = "ad_pool_2_count_max";
    public const string AdPoolOffersMaxParam = "ad_pool_offer_count_max";
    public const string AdButtonDropId = "ad_drop_id";
    public const string AdRewardDropId = "ad_rewards_drop_id";
    public const string AdCampShopDropId = "ad_camp_shop_drop_id";
    public const string AdCampBubbleDropId = "ad_camp_bubble_drop_id";

    int _curAdCount = -1;
    int _lastRestoreTimestamp;
    List<AdPoolData>? _adBlocks = [];
    [NonSerialized] IDisposable? _resetCheat;

    public static bool IsAdConditionComplete =>
        PlayerProfile.Instance.CampModel.BirdPointModel.MaxBirdPower >= GeneralConfigStorage.Instance.GetGeneralParam("ad_start_animal_power")
        && FirebaseConfigs.GetConfig("is_ad_enabled").BooleanValue;

    public void Init(bool isNewCreatedObject)
    {
        // Older saves have fewer pools.
        _adBlocks ??= [];
        while (_adBlocks.Count < 3) _adBlocks.Add(new());
        _adBlocks[0].Configurate([AdViewType.AdButton], AdCountMaxParam);
        _adBlocks[1].Configurate([AdViewType.CampBubble, AdViewType.LevelRewardCard, AdViewType.CampShopCard, AdViewType.BirdhouseReward, AdViewType.Incubator], AdPool2CountMaxParam);
        _adBlocks[2].Configurate([AdViewType.Offers], AdPoolOffersMaxParam);
        if (_curAdCount > 0 || _lastRestoreTimestamp > 0)
        {
            _adBlocks[0].Migrate(_curAdCount, _lastRestoreTimestamp);
            (_curAdCount, _lastRestoreTimestamp) = (0, 0);
        }
        this.On<TimeTickEvent>(OnSecondTick);
        _resetCheat = CheatsWindow.AddButton("Restore Ad Cheat", () => _adBlocks.ForEach(pool => pool.FullPool()), scene: ActiveScene.None);
    }

    public void Dispose()
    {
        _resetCheat?.Dispose();
        EventObserversDisposer.ClearEventObservers(this);
    }

    public void OnSecondTick(TimeTickEvent tick)
    {
        foreach (var pool in _adBlocks!) pool.TickSecond();
    }

    public bool CanShowAd(AdViewType type) => GetCurrentCount(type) > 0 && IsAdConditionComplete;

    public bool CanShowAd() => Enum.GetValues<AdViewType>().Any(CanShowAd);

    public void WatchAd(AdViewType type) => Demand(type)?.WatchAd();

    public int GetMaxCount(AdViewType type) => Demand(type)?.MaxAdCount ?? 0;

    public int GetCurrentCount(AdViewType type) => Demand(type)?.CurAdCount ?? 0;

    /// <summary>The seconds until another ad becomes available.</summary>
    public int GetTimestampToRestore(AdViewType type) => Demand(type)?.TimestampToRestore ?? 0;

    public AdPoolData? GetPool(AdViewType type) => _adBlocks?.Find(pool => pool.ContainsViewType(type));

    AdPoolData? Demand(AdViewType type)
    {
        var pool = GetPool(type);
        if (pool == null) Log.Error($"NullReference: Data for {type} not existing! ");
        return pool;
    }
}
