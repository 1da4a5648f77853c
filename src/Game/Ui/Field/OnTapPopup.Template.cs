namespace Qel.Vo;

partial class OnTapPopup
{
    const float LeastWidth = 196, Height = 76, BesideName = 86, TipRoom = 28, Counters = 70;

    public OnTapPopup() => Build(OverField(_root = Layers([
        _bubble = Piece(new Picture { Sprite = Art.ui_bubble, Slice = 40 }, [Row(8, [
            _actorUI = new ActorUI().Size(46, 46),
            Column(0, [
                _nameText = Line("Apple").Aligned(Left),
                _timerText = Name("04:59").Aligned(Left),
            ]).Grow(),
        ]).Fill(16, 10, 14, 12)]).At(Centre).Size(LeastWidth, Height),
        BubbleTip(34, 15),
    ]).Size(LeastWidth, Height).Hidden()));
}
