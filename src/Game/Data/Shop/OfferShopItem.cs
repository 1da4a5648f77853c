namespace Qel.Vo.Data;

public class OfferShopItem;
