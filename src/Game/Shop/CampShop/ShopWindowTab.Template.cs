using ItemType = Qel.Vo.ShopItemConfig.ItemType;

namespace Qel.Vo;

partial class ShopWindowTab
{
    const float Width = 166, AloneWidth = 220;

    readonly ButtonWidget _tabButton;
    readonly Picture _tabImage = Framed(Art.ui_tab, 22).Fill(0, 0, 0, 12), _tip = Picture(Art.ui_tab_tip).Size(36, 20).At(Bottom, 0, 3);
    readonly Picture _iconHolder, _disableIconHolder = Icon(Art.icon_lock, 40).Hidden();
    readonly SceneObject _newItemNotification;
    readonly Text _newItemsCountText = Label("1", 15);
    readonly NotificationCounter _notificationCounter = new();

    internal ShopWindowTab(ItemType type, string label, Sprite icon)
    {
        _tabType = type;
        Build(_tabButton = Touch([
            _tabImage,
            _tip,
            Row(10, [_iconHolder = Icon(icon, 46), _disableIconHolder, Line(label)]).Fill(12, 6, 12, 18),
            _newItemNotification = Flag([Icon(Art.spark, 18), _newItemsCountText]).At(TopLeft, -6, -20).Hidden(),
            _notificationCounter.At(TopRight, -4, -8).Hidden(),
        ]).Size(type == ItemType.IngameActivity ? AloneWidth : Width, 74));
        if (type == ItemType.Undefined) SetState(isDisabled: true, isOpen: false);
    }
}
