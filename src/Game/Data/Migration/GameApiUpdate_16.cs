namespace Qel.Vo.Common.Data;

/// <summary>Removes active offers that depended on energy, because that condition no longer exists.</summary>
public sealed class GameApiUpdate_16 : IGameApiUpdate
{
    public int GameApiVersion => 16;

    public void UpdatePlayerProfile(PlayerProfile profile)
    {
        if (PlayerProfile.Instance?.ShopModel is not { } shop) return;
        foreach (var offer in shop.ActiveOffers.FindAll(offer => offer.Config == null || offer.Config.Params.HaveParam("condition_energy"))) shop.RemoveOffer(offer.ShopItemId);
    }
}
