namespace Qel.Vo;

partial class GroundTileSlider
{
    Slider MakeBar()
    {
        var bar = Bar(Art.ui_fill_leaf).Size(104, 28).Holding([_text = Label("", 15).Fill()]).Hidden();
        Object.Add(OverField(bar).Put(0, -34));
        return bar;
    }
}
