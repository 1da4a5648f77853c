namespace Qel.Vo.UI;

partial class UISwitch
{
    internal UISwitch() => Build(_button = Touch([
        _bgImage = Piece(new Picture { Sprite = _inactiveBG }).Fill(),
        _switchPointer = Picture(Art.ui_knob).Size(40, 40).At(Left, 5, -1),
    ]).Size(88, 50));
}
