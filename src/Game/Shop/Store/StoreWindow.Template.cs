namespace Qel.Vo;

partial class StoreWindow
{
    static readonly Sprite[] _sprites = [Art.crystals_1, Art.crystals_2, Art.crystals_3, Art.pack_4, Art.chest_5, Art.pack_6, Art.star_8];

    readonly AdStoreItemCard _adCard = new();
    readonly SceneObject _cards;
    readonly CanvasGroup _locker = new();
    readonly WindowGlowAnimator _glowAnimator = new();

    public StoreWindow() => Build(Page("[win_store_title]", 1060, 602, [
        _cards = new SceneObject(new Grid { Columns = 4, Gap = 14, CentresLastRow = true }, [_adCard.Object, .. Packs()]).Fill().With(_locker),
    ], new StoreWindowAnimation { _window = this }).With(_glowAnimator));

    static IEnumerable<SceneObject> Packs()
    {
        foreach (var (row, picture) in (ShopConfigsStorage.Instance.GetItemsByType(ShopItemConfig.ItemType.pack) ?? []).Zip(_sprites))
        {
            var drop = DropConfigStorage.Instance.GetDrop(row.DropId);
            if (drop.ResourceDrop == ResourceType.None) Log.Error($"Error in content {row.StorePackage}");
            else yield return new PackStoreItemCard(row, drop, picture).Object;
        }
    }
}
