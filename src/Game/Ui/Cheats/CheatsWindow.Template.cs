namespace Qel.Vo;

partial class CheatsWindow
{
    const int OverLoadingScreens = 200;

    readonly SceneObject _list = Column(8, []), _panel;
    readonly ButtonWidget _openButton = SmallPlate(Art.icon_settings);

    public CheatsWindow() => Build(new SceneObject(new OverlayCanvasSortingOrder(SortOrderGroup.SceneLoading, OverLoadingScreens), [
        _panel = Box([Scroll(_list).Fill(14)]).At(Right, 14).Size(340, 460).Hidden(),
        _openButton.At(Bottom, 250, 14),
    ]));
}
