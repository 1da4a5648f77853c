namespace Qel.Vo;

partial class GroundTileSlider
{
    Slider MakeBar()
    {
        var bar = Bar(Art.ui_fill_leaf).Size(104, 28).Holding([_text = Label("", 15).Fill()]).Hidden();
        // At the near corner, where it hides nothing that stands there.
        Object.Add(ShownOverField(bar).Put(0, 40));
        return bar;
    }
}
