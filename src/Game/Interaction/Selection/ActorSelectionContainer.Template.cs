namespace Qel.Vo;

partial class ActorSelectionContainer
{
    internal ActorSelectionContainer() => Build(new SceneObject(_sortingGroup = new() { Layer = SortingLayers.Healing }, [
        _canvas = OverField(Layers([
            _arrow = Layers([
                Picture(Art.point_arrow).At(Bottom).Size(58, 58),
                _pointerLabel = Label("Collect").At(Bottom, 0, 60).Size(260, 30),
            ]),
        ]).At(Centre).Size(260, 92).With(new CanvasGroup { BlocksTouches = false })),
    ]));
}
