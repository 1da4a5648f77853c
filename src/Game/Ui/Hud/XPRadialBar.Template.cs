namespace Qel.Vo;

partial class XPRadialBar
{
    readonly SceneObject _longPart;
    readonly Slider _bar = Bar(Art.ui_fill_sun);
    readonly Text _lvlText = Number("7"), _progressText = Label("128 / 160", 15);
    readonly ButtonWidget _widgetButton;

    internal Picture Icon { get; } = Look.Icon(Art.chicken_3, 56);

    internal XPRadialBar()
    {
        // The button is only as large as the avatar. The strip reaches out of it, so that the field below the strip can be touched.
        _widgetButton = Touch([
            _longPart = Strip([_bar.Fill(50, 12, 14, 16), _progressText.Fill(50, 12, 14, 16)]).At(TopLeft, 42, 13).Size(214, 56),
            Piece(new Picture { Sprite = Art.ui_avatar }).Fill(),
            Icon.At(TopLeft, 14, 10),
            Piece(new Picture { Sprite = Art.ui_badge }, [_lvlText.Fill(4, 2, 4, 4)]).Size(37, 37).At(TopLeft, 54, 54),
        ]).At(TopLeft).Size(84, 88);
        Build(new SceneObject(null, [_widgetButton]).Height(90));
    }
}
