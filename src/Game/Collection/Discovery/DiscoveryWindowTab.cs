namespace Qel.Vo;

/// <summary>The button for one part of the library, with the number of unopened gifts.</summary>
public sealed partial class DiscoveryWindowTab : Component
{
    const string DiscoveryCategoryParam = "discovery_category";

    readonly DiscoveryTabType _tabType;
    List<(string Title, List<ActorConfig> Rows)>? _sections;

    public void Init(Action<DiscoveryWindowTab> onClick) => _button.Click += () => onClick(this);

    public void SetSelected(bool isSelected)
    {
        _background.Sprite = isSelected ? Art.ui_tab_chosen : Art.ui_tab;
        _tip.Object.Active = isSelected;
        UpdateNotification();
    }

    public void UpdateNotification() =>
        _notification.SetValue(PlayerProfile.Instance.StatisticsModel.ActosDatabase.GetUnclaimedActors().Count(row => row.Discovery_tab == _tabType));

    /// <summary>The merge chains, sorted by level, and then the single things by category. All nests are in one section.</summary>
    internal IReadOnlyList<(string Title, List<ActorConfig> Rows)> GetSections()
    {
        if (_sections != null) return _sections;
        List<ActorConfig> rows = [.. ActorConfigStorage.Instance.AllActorsConfigs.Where(IsListed)];
        var nests = rows.Find(IsNest) is { } nest ? CategoryOf(nest) : 0;
        return _sections =
        [
            .. rows.Where(row => row.Merge_chain_id != 0).Select(row => row.Merge_chain_id).Distinct().Select(chain => (ActorsHelpers.GetChainTranslateKey(chain), ActorConfigStorage.Instance.GetItemsChain(chain)!)),
            .. rows.Where(row => row.Merge_chain_id == 0 && row.Params.HaveParam(DiscoveryCategoryParam)).GroupBy(row => IsNest(row) ? nests : CategoryOf(row)).Select(group => ($"[discovery_category_{group.Key}]", group.ToList())),
        ];
    }

    protected override void OnCreated() => this.On<DiscoveryRewardCollectedEvent>(_ => UpdateNotification());

    static int CategoryOf(ActorConfig row) => row.Params.GetParam(DiscoveryCategoryParam);

    static bool IsNest(ActorConfig row) => ActorsHelpers.IsNest(row.ObjectTypeGeneric);

    // The camp's library also lists the birds and nests of trips.
    bool IsListed(ActorConfig row)
    {
        if (row.Discovery_tab != _tabType) return false;
        var here = GameLevelManager.GetInGameActivity();
        return row.IngameActivityType == here || (here == IngameActivityType.None && (ActorConfigStorage.Instance.IsBirdChain(row) || IsNest(row)));
    }
}
