namespace Qel.Vo;

partial class GroundTileObject
{
    internal GroundTileObject() => Build(new SceneObject(null, [
        _groundVisual = new GroundVisual(),
        _groundTileSlider = new GroundTileSlider(),
        _lockSlider = new GroundTileSlider(),
        _tilePopup = Later(Popup),
    ]));

    // The thought bubble on dead land, with the icon for merging: a merge of three equal things there brings it to life.
    static WorldCanvas Popup() => ShownOverField(Picture(Art.ui_thought).Size(96, 84).Holding([
        Icon(Art.icon_merge, 44).At(Centre, 0, -8),
    ])).Put(0, -90);
}
