namespace Qel.Vo.Data;

[Serializable]
public class OfferShopItem
{
    public int ShopItemId;
    public int StartTimestamp;
    public int ExpireTimestamp;
    public int LastPopupShowTimestamp;
    public int ShowsCount;
    public int AdShowCount;
    public string HitCondition = "";
    public int ConditionParam;

    public static int InfiniteExpireTimestamp => 2147483646;

    public bool IsInfiniteOffer => ExpireTimestamp < 0 || ExpireTimestamp == InfiniteExpireTimestamp;

    /// <summary>Whether the offer is over at this time. One without an end never is.</summary>
    public bool EndsBy(int timestamp) => ExpireTimestamp > 0 && ExpireTimestamp <= timestamp;

    /// <summary>Whether the remaining time is shown to the player.</summary>
    public bool HasTimer => ExpireTimestamp > 0 && !IsInfiniteOffer && CampaignSegmentationManager.GetUserSegmentationSettings().IsTimersAvailable;

    public string TimeLeft => TimeController.SecondsToHMSString(TimeController.TimestampLeft(ExpireTimestamp), TimeController.TimeFormat.DependsOnTimeClamped);
    public ShopItemConfig? Config => ShopConfigsStorage.Instance.GetItem(ShopItemId);
}
