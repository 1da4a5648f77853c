namespace Qel.Vo.Data;

[Serializable]
public sealed class ShopModelItem
{
    public int ItemId;
    public int PurchaseCount;
    public bool Unlocked;
}
