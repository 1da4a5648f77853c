namespace Qel.Vo;

partial class OnTapPopup
{
    public OnTapPopup() => Build(OverField(_root = Layers([
        Piece(new Picture { Sprite = Art.ui_bubble, Slice = 40 }).Fill(),
        Row(8, [
            _actorUI = new ActorUI().Size(46, 46),
            Column(0, [
                _nameText = Line("Apple").Aligned(Left),
                _timerText = Name("04:59").Aligned(Left),
            ]).Grow(),
        ]).Fill(16, 10, 14, 12),
        BubbleTip(34, 15),
    ]).Size(196, 76).Hidden()));
}
