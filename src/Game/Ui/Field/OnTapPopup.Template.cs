namespace Qel.Vo;

partial class OnTapPopup
{
    public OnTapPopup() => Build(OverField(_root = Layers([
        Piece(new Picture { Sprite = Art.ui_bubble, Slice = 40 }).Fill(),
        Row(8, [
            _item = Icon(Art.icon_clock, 46),
            Column(0, [
                _nameText = Line("Apple").Aligned(Left),
                _timerText = Name("00:00:10").Aligned(Left),
            ]).Grow(),
        ]).Fill(16, 10, 14, 12),
    ]).Size(220, 76).Hidden()));
}
