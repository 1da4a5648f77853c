namespace Qel.Vo;

partial class HudConfirmPopup
{
    const float Corner = 40, Width = 290, MostShift = .7f;

    internal HudConfirmPopup()
    {
        Build(Layers([
            _container = Piece(new Picture { Sprite = Art.ui_bubble, Slice = Corner }, [Row(12, [
                _text = Line("Use it?").Aligned(Left).Grow(),
                _button = LeafButton([Icon(Art.icon_check, 32)]).Size(72, 54),
            ]).Fill(22, 12, 14, 16)]).At(Bottom, 0, 20).Size(Width, 84),
            BubbleTip(38, 26),
        ]).At(Centre).Size(Width, 104));
        Object.Rect.Pivot = new(.5f, 0);
    }
}
