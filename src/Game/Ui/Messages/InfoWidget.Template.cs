namespace Qel.Vo;

partial class InfoWidget
{
    readonly Text _text = Line("");
    readonly CanvasGroup _canvasGroup = new();
    readonly InfoWidgetState _state;
    readonly SceneObject _toast;

    public InfoWidget()
    {
        var mark = Icon(Art.ui_check, 44);
        _state = new(mark);
        // A canvas of its own keeps the message in front of windows that open or come back meanwhile.
        Build(Layers([
            _toast = Strip([Row(14, [mark, _text]).Fill(14, 8, 32, 14)]).Height(68).With(_canvasGroup, new FieldCover(_canvasGroup), _state),
        ]).With(new OverlayCanvasSortingOrder(SortOrderGroup.UIFront)));
    }
}
