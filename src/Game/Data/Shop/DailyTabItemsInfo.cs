namespace Qel.Vo.Data;

[Serializable]
public sealed class DailyTabItemsInfo
{
    public int ShopItemId;
    public int Count;

    public bool IsComplete => Count == 0;

    public ShopItemConfig? GetConfig() => ShopConfigsStorage.Instance.GetItem(ShopItemId);
}
