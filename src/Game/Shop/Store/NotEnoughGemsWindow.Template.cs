namespace Qel.Vo.UI;

partial class NotEnoughGemsWindow
{
    readonly ButtonWidget _okButton = LeafButton("[win_no_crystals_button]");

    public NotEnoughGemsWindow() => Build(Popup("[win_no_crystals_title]", 580, 344, [
        Row(20, [
            Framed(Art.ui_card, 32, [Icon(Art.icon_crystal, 104).At(Centre)]).Size(140, 140),
            Line("[win_no_crystals_text]").Aligned(Left).Grow(),
        ]).Height(140),
        _okButton.Height(66),
    ]));
}
