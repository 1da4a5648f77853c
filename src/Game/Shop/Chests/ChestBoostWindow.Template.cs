namespace Qel.Vo.UI;

partial class ChestBoostWindow
{
    readonly Text _costText = Label("5", 36);
    readonly Picture _chestImage = Picture(Art.chest_1).Size(170, 170);
    readonly ButtonWidget _buyButton;

    public ChestBoostWindow()
    {
        _buyButton = MainButton("[win_chest_boost_button]", MainPrice(Art.icon_crystal, _costText));
        Build(Popup("[win_chest_boost_title]", 560, 432, [
            Portrait(0xE5DBFF, [_chestImage.At(Centre)]).Grow(),
            Alone(_buyButton.Size(370, 76)),
        ]));
    }
}
