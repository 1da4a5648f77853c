namespace Qel.Vo;

partial class CameraLockButton
{
    static readonly Sprite _lockedIcon = Art.icon_lock, _openedIcon = Art.icon_lock_open, _unlockedBG = Art.ui_plate_small, _lockedBG = _unlockedBG.In(".cream{--md:#FFE164}");

    readonly Picture _lockIcon = Icon(_openedIcon, 46), _buttonBG = Piece(new Picture { Sprite = _unlockedBG });
    readonly ButtonHint _hint = new();

    internal CameraLockButton() => Build(Touch([_buttonBG.Fill(), _lockIcon.At(Centre, 0, -5), _hint.At(BottomRight, 78, 8)]).Size(70, 76));
}
