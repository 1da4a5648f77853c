namespace Qel.Vo;

/// <summary>Shows all steps of a merge chain. New discoveries are wrapped as gifts.</summary>
[Window("Ui/MergeLibraryWindow", WindowType.Popup, 0)]
public sealed partial class MergeLibraryWindow : Window
{
    public override void UpdateWindow()
    {
        if (Arguments is not MergeLibraryWindowArg told || ActorConfigStorage.Instance.GetActorConfig(told.ActorType) is not { } asked) return;
        if (asked.Merge_chain_id != 0)
        {
            foreach (var step in ActorConfigStorage.Instance.GetItemsChain(asked.Merge_chain_id)!) _mergeLibraryItemsPool.GetNext().SetItem(step);
            _chainName.Content = Localization.Translate(ActorsHelpers.GetChainTranslateKey(asked.Merge_chain_id));
            _windowTitle.Content = Localization.Translate(told.CurOpenSource == MergeLibraryWindowArg.OpenSource.NewItembutton ? "[library_window_title_new_item]" : "[library_window_title]");
        }
        _mergeLibraryItemsPool.DeactNonActive();
        if (GetSnapTarget(told) is { } card) _scrollRect.Place = _scrollRect.PlaceOf(card);
    }

    MergeLibraryItem? GetSnapTarget(MergeLibraryWindowArg told)
    {
        var cards = _mergeLibraryItemsPool.ActiveElements().ToList();
        var gift = told.CurOpenSource == MergeLibraryWindowArg.OpenSource.NewItembutton ? cards.Find(card => card.IsReadyToUnlock) : null;
        return gift ?? cards.Find(card => told.ActorType.Equals(card.ObjectConfig!.ObjectTypeGeneric));
    }
}
