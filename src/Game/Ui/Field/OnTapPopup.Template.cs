namespace Qel.Vo;

partial class OnTapPopup
{
    public OnTapPopup()
    {
        var tip = Picture(Art.ui_bubble_tip).At(Bottom, 0, 15).Size(34, 25);
        tip.Object.Angles = new(0, 0, 180);
        Build(OverField(_root = Layers([
            Piece(new Picture { Sprite = Art.ui_bubble, Slice = 40 }).Fill(),
            Row(8, [
                _actorUI = new ActorUI().Size(46, 46),
                Column(0, [
                    _nameText = Line("Apple").Aligned(Left),
                    _timerText = Name("04:59").Aligned(Left),
                ]).Grow(),
            ]).Fill(16, 10, 14, 12),
            tip,
        ]).Size(196, 76).Hidden()));
    }
}
