namespace Qel.Vo;

/// <summary>A merge chain or a category with its title.</summary>
public sealed partial class DiscoveryWindowSection : Component
{
    internal IEnumerable<DiscoveryWindowItem> Items => _itemsPool.ActiveElements();

    public void Init(DiscoveryWindow window, string title, List<ActorConfig> actors, ActorInfoPopupInWindow infoPopup)
    {
        _title.Content = LocalizationManager.Instance.Translate(title);
        foreach (var (i, row) in actors.Index()) _itemsPool.GetNext().Init(window, row, i, infoPopup);
        _itemsPool.DeactNonActive();
        UpdateCount();
    }

    internal void UpdateCount() => _count.Content = $"{Items.Count(item => item.IsKnown)}/{Items.Count()}";
}
