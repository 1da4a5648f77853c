namespace Qel.Vo.Common.Data;

/// <summary>Activates offers of land again, because they now stay until the land is bought.</summary>
public sealed class GameApiUpdate_22 : IGameApiUpdate
{
    public int GameApiVersion => 22;

    public void UpdatePlayerProfile(PlayerProfile profile)
    {
        if (PlayerProfile.Instance is not { ShopModel: { } shop, CampModel: { } camp }) return;
        foreach (var row in ShopConfigsStorage.Instance.GetItemsByType(ShopItemConfig.ItemType.offer)!)
        {
            if (row.item_lifetime != -1 || row.Params.GetParam("prime_zone_id") is not { } zone || camp.OpenedTileGroups.Contains(zone)) continue;
            if (row.Params.GetParam(OfferConditionBirdpower.Param) is not { } power || power > camp.SavedMaxBirdPower) continue;
            shop.PooledOffers.Remove(row.shop_item_id);
            shop.NotActiveOffers.Remove(row.shop_item_id);
            if (shop.GetActiveOffer(row.shop_item_id) != null) continue;
            var offer = new OfferConditionBirdpower().CreateOfferItem(row);
            (offer.ShopItemId, offer.StartTimestamp, offer.ExpireTimestamp) = (row.shop_item_id, TimeController.Timestamp, -1);
            shop.ActiveOffers.Add(offer);
        }
    }
}
