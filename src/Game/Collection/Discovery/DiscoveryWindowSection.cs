namespace Qel.Vo;

/// <summary>A merge chain or a category with its title.</summary>
public sealed partial class DiscoveryWindowSection : Component
{
    const float NextGiftSeconds = .3f;

    DiscoveryWindow _window = null!;
    Routine? _opening;

    internal IEnumerable<DiscoveryWindowItem> Items => _itemsPool.ActiveElements();

    public void Init(DiscoveryWindow window, string title, List<ActorConfig> actors, ActorInfoPopupInWindow infoPopup)
    {
        _opening?.Stop();
        _window = window;
        _title.Content = LocalizationManager.Instance.Translate(title);
        foreach (var (i, row) in actors.Index()) _itemsPool.GetNext().Init(window, row, i, infoPopup);
        _itemsPool.DeactNonActive();
        UpdateCount();
    }

    /// <summary>Opens the pressed gift, and then the other gifts of the section one by one.</summary>
    internal void OpenGifts(DiscoveryWindowItem first)
    {
        _opening?.Stop();
        first.Claim();
        _opening = Run(OpenOthers());
    }

    IEnumerator<Wait> OpenOthers()
    {
        while (true)
        {
            yield return Wait.RealSeconds(NextGiftSeconds);
            if (Items.FirstOrDefault(item => item.IsUnclaimed) is not { } next) yield break;
            _window.ScrollIntoView(next);
            next.Claim();
        }
    }

    internal void UpdateCount() => _count.Content = $"{Items.Count(item => item.IsKnown)}/{Items.Count()}";
}
