namespace Qel.Vo;

partial class SellItemWindow
{
    readonly Text _title = Label("", 36), _name = Heading("").Aligned(Left), _description = Note("").Aligned(Left), _price = Label("120");
    readonly ActorUI _actor = new ActorUI().Size(104, 104);
    readonly ButtonWidget _sellButton, _cancelButton = LeafButton("[win_sell_cancel]");

    public SellItemWindow() => Build(Popup(_title, 580, 344, [
        Row(20, [
            Framed(Art.ui_card, 32, [_actor.At(Centre)]).Size(140, 140),
            Column(6, [_name, _description]).Grow(),
        ]).Height(140),
        Even(14, [_sellButton = Button([Label("[win_sell_button]"), Price(Art.icon_coin, _price)]).Height(66), _cancelButton.Height(66)]),
    ]));
}
