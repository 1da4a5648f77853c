namespace Qel.Vo;

partial class GroundTileSlider
{
    Slider MakeBar()
    {
        var bar = Bar(Art.ui_fill_leaf).Size(104, 28).Holding([_text = Label("", 15).Fill(), Icon(Art.icon_heal, 38).At(Left, -20, 0)]).Hidden();
        // The bar is at the front corner of the tile, where it hides nothing on it.
        Object.Add(ShownOverField(bar).Put(0, 40));
        return bar;
    }
}
