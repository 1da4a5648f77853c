namespace Qel.Vo;

partial class TermsOfUseWindow
{
    readonly Text _title = Label("", 36), _text = Line("");
    readonly Text _accept = Label("", 36);
    readonly ButtonWidget _acceptButton;

    public TermsOfUseWindow()
    {
        (_text.Thin, _text.Size, _acceptButton) = (true, 19, LeafButton([_accept]));
        Build(Popup(_title, 680, 460, [_text.With(new LinksOpener()).Grow(), Alone(_acceptButton.Size(320, 76))], isClosable: false));
    }
}
