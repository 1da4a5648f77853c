namespace Qel.Vo;

partial class MergeLibraryWindow
{
    readonly Text _chainName = Label("", 36), _windowTitle = Note("");
    readonly UIListPool<MergeLibraryItem> _mergeLibraryItemsPool = new(() => new MergeLibraryItem(), Row(20, []));
    readonly Scroll _scrollRect;

    public MergeLibraryWindow()
    {
        _scrollRect = Shelf(_mergeLibraryItemsPool);
        Build(Popup(_chainName, 1120, 470, [
            _windowTitle.Height(24),
            Layers([_scrollRect]).Height(318),
        ]));
    }
}
