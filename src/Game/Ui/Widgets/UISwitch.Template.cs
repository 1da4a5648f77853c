namespace Qel.Vo.UI;

partial class UISwitch
{
    readonly Picture _knob = Picture(_knobOff);
    readonly CanvasGroup _group = new();

    internal UISwitch() => Build(_button = Touch([
        _bgImage = Piece(new Picture { Sprite = _inactiveBG }).Fill(),
        _switchPointer = _knob.Size(36, 36).At(Left, 7, 0),
    ]).Size(88, 50).With(_group));
}
