namespace Qel.Vo;

partial class CountdownTimeItem
{
    readonly Slider _slider = Bar(Art.ui_fill_sun);
    readonly Text _time = Label("2:14"), _pausedText = Label("II").Hidden();

    internal CountdownTimeItem() => Build(Layers([Strip([
        _slider.At(Left, 46, -2).Size(202, 34),
        _time.At(Left, 46, -2).Size(202, 34),
        _pausedText.At(Left, 46, -2).Size(202, 34),
        _clock = Icon(Art.icon_clock, 76).At(Left, -34, -4),
    ]).At(Right).Size(268, 66)]).Size(302, 66));
}
