namespace Qel.Vo.Common.Data;

/// <summary>Offers no longer wait for energy.</summary>
public sealed class GameApiUpdate_16 : IGameApiUpdate
{
    public int GameApiVersion => 16;

    public void UpdatePlayerProfile(PlayerProfile profile)
    {
        if (PlayerProfile.Instance?.ShopModel is not { } shop) return;
        foreach (var offer in shop.ActiveOffers.FindAll(offer => offer.Config == null || offer.Config.Params.HaveParam("condition_energy"))) shop.RemoveOffer(offer.ShopItemId);
    }
}
