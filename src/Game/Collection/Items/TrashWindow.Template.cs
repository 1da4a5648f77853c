namespace Qel.Vo;

partial class TrashWindow
{
    readonly Text _headerText = Label("", 36), _name = Heading("").Aligned(Left), _description = Note("").Aligned(Left);
    readonly ActorUI _actorUI = new ActorUI().Size(104, 104);
    readonly ButtonWidget _removeButton = Button("[win_remove_button]"), _cancelButton = LeafButton("[win_remove_cancel]");

    public TrashWindow() => Build(Question(_headerText, _actorUI, 0xD9F2B0, [_name, _description], _removeButton, _cancelButton));
}
