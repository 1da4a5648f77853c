namespace Qel.Vo;

partial class GeneralTwoButtonPopup
{
    readonly Text _title = Label("", 36), _description = Line("").Aligned(Left), _buttonOkText = Label("");
    readonly ButtonWidget _buttonOk;

    public GeneralTwoButtonPopup() => Build(Question(_title, Picture(Art.duck_2), 0xCDEFFB, [_description],
        _buttonOk = Button([_buttonOkText]), LeafButton("[win_question_cancel]").With(new CloseButton())));
}
