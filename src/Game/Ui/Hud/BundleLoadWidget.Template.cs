namespace Qel.Vo;

partial class BundleLoadWidget
{
    readonly Picture _fill = new Picture { Sprite = Art.ui_ring_fill, FillFrom = Centre };
    readonly Text _precents = Label("40%", 15), _loadProgress = Name("16.0Mb/40.0Mb");
    readonly SceneObject _bubble, _doneCheck = Icon(Art.ui_check, 34).At(TopRight), _loadingContent, _loadingStatus, _errorStatus = Line("[hud_download_failed]");
    readonly ButtonWidget _button;

    internal BundleLoadWidget() => Build(Layers([
        _button = Touch([
            new Picture { Sprite = Art.ui_ring }.Fill(),
            _fill.Fill(),
            _loadingContent = Layers([_precents.Fill(8)]),
            _doneCheck,
        ]).Size(70, 70).At(TopRight),
        _bubble = Strip([Column(0, [_loadingStatus = Line("[hud_download]"), _errorStatus, _loadProgress]).Fill(20, 10, 20, 14)]).Size(330, 78).At(TopRight, 78).Hidden(),
    ]).Size(70, 70));
}
