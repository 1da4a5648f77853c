namespace Qel.Vo;

partial class NetworkErrorPopup
{
    readonly Text _titleText = Label("", 36), _bodyText = Line("").Aligned(Left), _buttonText = Label("");
    readonly ButtonWidget _button;

    public NetworkErrorPopup() => Build(Question(_titleText, Picture(Art.icon_globe), 0xCDEFFB, [_bodyText], _button = LeafButton([_buttonText])));
}
