namespace Qel.Vo;

public sealed partial class OffersModule
{
    /// <summary>Its timers stand still until the place is open.</summary>
    public bool CanProcessTime { get; set; }

    public void UpdateOffersPopupShow() { }

    public static bool IsAlreadyPurchased(ShopItemConfig offerConfig) =>
        offerConfig.Params.GetParam("prime_zone_id") is { } zone && PlayerProfile.Instance.CampModel.OpenedTileGroups.Contains(zone);
}
