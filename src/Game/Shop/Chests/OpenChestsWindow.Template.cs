namespace Qel.Vo.UI;

partial class OpenChestsWindow
{
    const int Rows = 2, Columns = 3;
    const float Gap = 12, Large = 88, Small = 74;

    readonly Text _title = Label("", 36), _price = Label("25", 36);
    readonly ActorUI _chestIcon = new ActorUI().Size(236, 236);
    readonly SceneObject _lockIcon = Icon(Art.icon_lock, 106).At(BottomRight, 26, 34);
    readonly UIListPool<ChestItemElementView> _itemsPool = new(() => new ChestItemElementView(), Grid(Columns, Gap, []).Fill(21, 0, 21, 0));
    readonly Scroll _itemScroll;
    readonly ActorInfoPopupInWindow _bubble;
    readonly ButtonWidget _buyButton;

    internal readonly ButtonWidget _openButton = MainButton("[win_chest_open]");

    public OpenChestsWindow()
    {
        _buyButton = MainButton("[win_chest_open]", MainPrice(Art.icon_crystal, _price));
        _itemScroll = Scroll(_itemsPool).Fill(-21, 0, -21, 0);
        _bubble = new(_itemScroll);
        Build(Popup(_title, 740, 448, [
            Row(24, [
                Portrait(0xE5DBFF, [_chestIcon.At(Centre), _lockIcon]).Size(302, 322),
                Column(12, [
                    Heading("[win_chest_content]").Height(28),
                    Layers([_itemScroll]).Height(188),
                    Layers([_openButton.Fill(), _buyButton.Fill().With(new FirstLook())]).Height(78),
                ]).Grow(),
            ]),
        ]).Holding([_bubble]));
    }
}
