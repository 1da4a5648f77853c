namespace Qel.Vo.UI;

/// <summary>Shows the possible contents of a chest. A locked chest costs crystals to open.</summary>
[Window("Ui/OpenChestsWindow", WindowType.Popup, 0)]
public sealed partial class OpenChestsWindow : Window
{
    bool _isWindowInteractable = true;

    public OnTapChest CurChest => ((OpenChestsWindowArgs)Arguments!).ChestAction;

    public override void UpdateWindow()
    {
        _isWindowInteractable = true;
        var type = CurChest.Data!.ObjectType;
        _title.Content = ActorsHelpers.GetLocalizedName(type);
        _chestIcon.SetActorAsync(type, true).Forget();
        (_lockIcon.Active, _buyButton.Object.Active, _openButton.Object.Active) = (CurChest.Locked, CurChest.Locked, !CurChest.Locked);
        _price.ShowPrice(ResourceType.Crystal, CurChest.Data.Price);
        ShowContent();
    }

    public void OpenChest()
    {
        if (!_isWindowInteractable) return;
        _isWindowInteractable = false;
        if (CurChest.Target.IsAlive()) CurChest.OpenChest();
        UIManager.Instance.Hide();
    }

    /// <summary>Unlocks and opens the chest for crystals. When they are missing, SubtractResource opens the store.</summary>
    public void BuyChest()
    {
        if (!_isWindowInteractable || !CurChest.Target.IsAlive()) return;
        var data = CurChest.Data!;
        if (!PlayerProfile.Instance.ResourcesModel.SubtractResource(ResourceType.Crystal, data.Price)) return;
        new AnalyticSpendVirtualCurrency(ResourceType.Crystal, data.Price, $"{data.ObjectType}", "unlock_chest").Invoke();
        CurChest.Unlock();
        OpenChest();
    }

    protected override void OnCreated()
    {
        _openButton.Click += OpenChest;
        _buyButton.Click += BuyChest;
    }

    // Stops the time in levels that are played against the clock.
    protected internal override Standstill Stops => QuestConfigsStorage.Instance.IsChallenge(GameLevelManager.CurLevelID) ? Standstill.Time : Standstill.None;

    void ShowContent()
    {
        var types = GetContent();
        // Shows many things smaller, so that the third row is partly visible.
        var areMany = types.Count > Rows * Columns;
        _itemsPool.Parent.Get<Grid>().Columns = areMany ? Columns + 1 : Columns;
        _bubble.Configurate(isChangePosition: true);
        foreach (var type in types)
        {
            var item = _itemsPool.GetNext();
            item.Fit(areMany ? Small : Large);
            item.SetData(type, UpdateBubble);
        }
        _itemsPool.DeactNonActive();
        _bubble.AddItemRectTransforms(_itemsPool.ActiveElements().Select(item => item.Object));
        _itemScroll.Place = new(0, 1);
    }

    // The contents if they are drawn already, otherwise everything that the chest can give.
    List<Enum> GetContent()
    {
        var drawn = CurChest.SpawnList;
        var types = drawn.Count > 0 ? drawn.Cast<Enum>() : DropConfigStorage.Instance.GetDropsById((CurChest.Target.GetConfig() as StaticActorConfig)?.Drop_ID ?? 0).Select(row => row.DropObject);
        return
        [
            .. types.Distinct().Select(type => (Type: type, Row: ActorConfigStorage.Instance.GetActorConfig(type)))
                .Where(item => item.Row != null).OrderBy(item => item.Row!.Merge_chain_id).ThenBy(item => item.Row!.Level).Select(item => item.Type),
        ];
    }

    void UpdateBubble(Enum type, SceneObject item) => _bubble.Explain(item, type);
}
