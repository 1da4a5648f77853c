namespace Qel.Vo;

partial class HudConfirmPopup
{
    const float Corner = 40, Width = 290, Height = 104, MostShift = .7f, Counters = 70, ButtonsWidth = 300, ButtonsDepth = 195, HalfCell = 40;

    internal HudConfirmPopup()
    {
        Build(Layers([
            _container = Piece(new Picture { Sprite = Art.ui_bubble, Slice = Corner }, [Row(12, [
                _text = Line("Use it?").Aligned(Left).Grow(),
                _button = LeafButton([Icon(Art.icon_check, 32)]).Size(72, 54),
            ]).Fill(22, 12, 14, 16)]).At(Bottom, 0, 20).Size(Width, 84),
            _tip = BubbleTip(38, 26).Object,
            _tipAbove = Picture(Art.ui_bubble_tip).At(Top, 0, -22).Size(38, 28),
        ]).At(Centre).Size(Width, Height));
        Object.Rect.Pivot = new(.5f, 0);
    }
}
