namespace Qel.Vo;

partial class GeneralTwoButtonPopup
{
    readonly Text _title = Label("", 36), _description = Note("").Aligned(Left), _buttonOkText = Label("");
    readonly ButtonWidget _buttonOk;

    public GeneralTwoButtonPopup() => Build(Popup(_title, 560, 338, [
        Row(20, [Framed(Art.ui_slot, 24, [Tint(0xCDEFFB, [Icon(Art.duck_2, 100)]).Fill(10, 10, 10, 14)]).Size(138, 142), _description.Grow()]).Height(142),
        Even(14, [_buttonOk = Button([_buttonOkText]).Height(66), LeafButton("[win_question_cancel]").Height(66).With(new CloseButton())]),
    ]));
}
