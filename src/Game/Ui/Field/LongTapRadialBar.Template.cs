namespace Qel.Vo;

partial class LongTapRadialBar
{
    readonly SceneObject _progressBarBack;

    internal LongTapRadialBar() => Build(Layers([
        _progressBarBack = Layers([
            new Picture { Sprite = Art.ui_ring, LetsTouchesThrough = true }.Fill(),
            _fillingImage = new Picture { Sprite = Art.ui_ring_fill, Fill = 0, FillFrom = Centre, LetsTouchesThrough = true }.Fill(),
        ]).Size(64, 64).Hidden(),
    ]).Size(64, 64));
}
