namespace Qel.Vo;

partial class GroundTileObject
{
    internal GroundTileObject() => Build(new SceneObject(null, [
        _groundVisual = new GroundVisual(),
        _groundTileSlider = new GroundTileSlider(),
        _lockSlider = new GroundTileSlider(),
        _tilePopup = Later(Popup),
    ]));

    // Three alike beside dead land wake it.
    static WorldCanvas Popup() => ShownOverField(Picture(Art.ui_thought).Size(96, 84).Holding([
        Icon(Art.icon_merge, 44).At(Centre, 0, -8),
    ])).Put(0, -90);
}
