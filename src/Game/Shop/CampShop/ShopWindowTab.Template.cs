using ItemType = Qel.Vo.ShopItemConfig.ItemType;

namespace Qel.Vo;

partial class ShopWindowTab
{
    readonly ButtonWidget _tabButton;
    readonly Picture _tabImage = Tab(Art.ui_tab_off), _iconHolder, _disableIconHolder = Icon(Art.icon_lock).Hidden();
    readonly SceneObject _newItemNotification;
    readonly Text _newItemsCountText = Label("1", 15);
    readonly NotificationCounter _notificationCounter = new();

    internal ShopWindowTab(ItemType type, string label, Sprite icon)
    {
        _tabType = type;
        Build(_tabButton = Touch([
            _tabImage,
            Row(6, [_iconHolder = Icon(icon, 38), _disableIconHolder, Label(label, 18)]).Fill(8, 4, 8, 4),
            _newItemNotification = Flag([Icon(Art.spark, 18), _newItemsCountText]).At(TopLeft, -4, -10).Hidden(),
            _notificationCounter.At(TopRight, -4, -8).Hidden(),
        ]).Size(158, 60));
        if (type == ItemType.Undefined) SetState(_tabDisabled);
    }
}
