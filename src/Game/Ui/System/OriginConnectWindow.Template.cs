namespace Qel.Vo;

partial class OriginConnectWindow
{
    readonly Text _windowTitle = Label("", 36), _windowHeader = Line("").Aligned(Left);
    readonly ButtonWidget _facebookButton = Button("[win_login_account]"), _guestButton = LeafButton("[win_login_guest]");

    public OriginConnectWindow() => Build(Question(_windowTitle, Picture(Art.cloud), 0xCDEFFB, [_windowHeader], _facebookButton, _guestButton));
}
