namespace Qel.Vo.Data;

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

    public static bool IsAdConditionComplete => default;

    public void Init(bool isNewCreatedObject) { }

    public void Dispose() { }

    public bool CanShowAd(AdViewType type) => default;

    public bool CanShowAd() => default;

    public void WatchAd(AdViewType type) { }

    public int GetMaxCount(AdViewType type) => default;

    public int GetCurrentCount(AdViewType type) => default;

    public int GetTimestampToRestore(AdViewType type) => default;

    public AdPoolData? GetPool(AdViewType type) => default;
}
