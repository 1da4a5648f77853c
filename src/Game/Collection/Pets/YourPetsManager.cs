namespace Qel.Vo;

/// <summary>Opens the book of birds with the kinds that the player has met.</summary>
public sealed class YourPetsManager
{
    [Inject] internal YourPetsWindowTabController _yourPetsWindowTabController = null!;

    public void ShowWindow()
    {
        var discovered = _yourPetsWindowTabController.GetActorDiscoveringModel();
        var pages = GetBirdChains().Select((chain, place) => _yourPetsWindowTabController.ConfigurateItemData(place, chain)).Where(page => discovered?.IsChainDiscovered(page.ChainID) != false).ToList();
        if (pages.Count > 0) UIManager.Instance.Show<YourPetsWindow>(new YourPetsWindowArgs(pages));
        else InfoWidget.Tell("[collect_more_for_merge]");
    }

    /// <summary>The merge chains of all birds that can live in this place.</summary>
    public static IReadOnlyList<int> GetBirdChains() => GameLevelManager.IsInGameActivity()
        ? ActorConfigStorage.Instance.GetIngameActivityBirdchains(GameLevelManager.GetInGameActivity())
        : ActorConfigStorage.Instance.GetBirdChains();
}
