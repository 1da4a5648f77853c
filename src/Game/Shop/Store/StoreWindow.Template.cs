namespace Qel.Vo;

partial class StoreWindow
{
    public StoreWindow() => Build(Popup("[win_store_title]", 560, 400, [
        Framed(Art.ui_card, 32, [Tint(0xE5DBFF, [Icon(Art.crystals_3, 150)]).Fill(10, 10, 10, 14)]).Height(196),
        Line("[win_no_crystals_text]").Grow(),
    ]));
}
