namespace Qel.Vo;

partial class LoadBundleInfoPopup
{
    readonly Text _loadProgress = Label("10.0Mb/40.0Mb", 16);
    readonly Slider _loadProcess = Bar(Art.ui_fill_leaf);
    readonly ButtonWidget _startLoadButton = LeafButton("[win_download_start]"), _cancelLoadButton = Button("[win_download_cancel]");

    readonly SceneObject _buttons;

    public LoadBundleInfoPopup() => Build(Popup("[win_download_title]", 560, 486, [
        Landscape([Icon(Art.icon_map, 150).At(Centre)]).Grow(),
        Line("[win_download_text]").Height(44),
        Layers([_loadProcess.Holding([_loadProgress.Fill()]).Fill()]).Height(36),
        _buttons = Row(0, [_startLoadButton.Size(300, 66), _cancelLoadButton.Size(300, 66)]).Height(66),
    ]));
}
