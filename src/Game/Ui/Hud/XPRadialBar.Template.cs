namespace Qel.Vo;

partial class XPRadialBar
{
    readonly SceneObject _longPart;
    readonly Slider _bar = Bar(Art.ui_fill_sun);
    readonly Text _lvlText = Number("7"), _progressText = Label("128 / 160", 15);

    internal Picture Icon { get; } = Look.Icon(Art.chicken_3, 56);

    internal XPRadialBar()
    {
        SceneObject[] parts =
        [
            _longPart = Strip([_bar.Fill(50, 12, 14, 16), _progressText.Fill(50, 12, 14, 16)]).At(Left, 42, -4).Size(214, 56),
            Piece(new Picture { Sprite = Art.ui_avatar }).At(TopLeft).Size(84, 88),
            Icon.At(TopLeft, 14, 10),
            Piece(new Picture { Sprite = Art.ui_badge }, [_lvlText.Fill(4, 2, 4, 4)]).Size(37, 37).At(TopLeft, 54, 54),
        ];
        Build(_widgetButton.Holding(parts));
        Object.Height(90);
    }
}
