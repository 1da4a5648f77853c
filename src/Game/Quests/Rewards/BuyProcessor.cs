namespace Qel.Vo;

/// <summary>Hands over what was bought, won or given, whatever it is.</summary>
public sealed class BuyProcessor(Container container)
{
    /// <summary>Who pays it. The first that accepts something takes it.</summary>
    public IReadOnlyList<IRewardDrop> DropProcessors { get; } =
    [
        container.New<RewardDropIngameActivityTicket>(),
        container.New<RewardDropResources>(),
        container.New<RewardDropZoneUnlock>(),
        container.New<RewardDropBonusSimple>(),
        container.New<RewardDropActor>(),
    ];

    public void StartProcessDrop(Action? applyDrop, ShopItemConfig itemConfig)
    {
        var isGiven = ProcessItem(itemConfig);
        // What flies goes to where it is seen afterwards.
        CloseWindow();
        if (isGiven) applyDrop?.Invoke();
        if (itemConfig.Type == ShopItemConfig.ItemType.offer) PlayerProfile.Instance.ShopModel.DeactivateOffer(itemConfig.ShopItemId);
    }

    public IRewardDrop FindRewardDrop(RewardDropParam dropParam) =>
        Find(dropParam) ?? throw new InvalidOperationException($"Drop processor not found for {dropParam}");

    /// <summary>False when nobody pays such a thing.</summary>
    public bool TryProcessReward(RewardDropParam dropParam)
    {
        var processor = Find(dropParam);
        processor?.ProcessDrop(dropParam);
        return processor != null;
    }

    /// <summary>Ends the purchase that the player sees.</summary>
    public void CloseWindow()
    {
        if (UIManager.Instance.Stack.CurrentWindow is not IPurchaseWindow window) return;
        window.AfterPurchaseCallback();
        UIManager.Instance.Hide();
    }

    IRewardDrop? Find(RewardDropParam dropParam) => DropProcessors.FirstOrDefault(processor => processor.IsValid(dropParam));

    bool ProcessItem(ShopItemConfig item)
    {
        if (item.DropId == 0) return TryProcessReward(new(item));
        // All or nothing: what cannot be given as a whole comes again later.
        var rewards = DropConfigStorage.Instance.GetDropsById(item.DropId).ConvertAll(row => new RewardDropParam(item, row));
        foreach (var (reward, processor) in rewards.ConvertAll(reward => (reward, FindRewardDrop(reward))))
        {
            processor.ProcessDrop(reward);
            new PurchaseDropEvent(reward.DropConfig!).Invoke();
        }
        return rewards.Count > 0;
    }
}
