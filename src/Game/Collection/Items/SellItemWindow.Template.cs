namespace Qel.Vo;

partial class SellItemWindow
{
    readonly Text _title = Label("", 36), _name = Heading("").Aligned(Left), _description = Note("").Aligned(Left), _price = Label("120");
    readonly ActorUI _actor = new ActorUI().Size(104, 104);
    readonly Picture _coin = Icon(default, 26);
    readonly ButtonWidget _sellButton, _cancelButton = LeafButton("[win_sell_cancel]");

    public SellItemWindow() => Build(Question(_title, _actor, 0xFFDDB8, [_name, _description],
        _sellButton = Button([Label("[win_sell_button]"), Price(_coin, _price)]), _cancelButton));
}
