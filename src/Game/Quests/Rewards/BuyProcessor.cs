namespace Qel.Vo;

/// <summary>Gives the player everything that was bought, won or received as a gift.</summary>
public sealed class BuyProcessor(Container container)
{
    /// <summary>The first processor that accepts a reward gives it.</summary>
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
        // Fails when the tables have no goods for it now, so that a paid purchase stays with the store until they do.
        if (!ProcessItem(itemConfig)) throw new InvalidOperationException($"There is nothing to give for the shop item {itemConfig.ShopItemId}");
        // Closes the window first, so that flying rewards go to counters that stay visible.
        CloseWindow();
        applyDrop?.Invoke();
        if (itemConfig.Type == ShopItemConfig.ItemType.offer) PlayerProfile.Instance.ShopModel.DeactivateOffer(itemConfig.ShopItemId);
    }

    public IRewardDrop FindRewardDrop(RewardDropParam dropParam) =>
        Find(dropParam) ?? throw new InvalidOperationException($"Drop processor not found for {dropParam}");

    /// <summary>False when no processor accepts the reward.</summary>
    public bool TryProcessReward(RewardDropParam dropParam)
    {
        var processor = Find(dropParam);
        processor?.ProcessDrop(dropParam);
        return processor != null;
    }

    /// <summary>Closes the window of the purchase, if there is one. Another window or popup may have come up over it while the player paid.</summary>
    public void CloseWindow()
    {
        foreach (var window in UIManager.Instance.Stack.All<IPurchaseWindow>())
        {
            window.AfterPurchaseCallback();
            UIManager.Instance.Hide((Window)window);
        }
    }

    IRewardDrop? Find(RewardDropParam dropParam) => DropProcessors.FirstOrDefault(processor => processor.IsValid(dropParam));

    bool ProcessItem(ShopItemConfig item)
    {
        if (item.DropId == 0) return TryProcessReward(new(item));
        // Finds all processors before giving anything, so that an error here leaves no half-given goods.
        var rewards = DropConfigStorage.Instance.GetDropsById(item.DropId).ConvertAll(row => new RewardDropParam(item, row));
        foreach (var (reward, processor) in rewards.ConvertAll(reward => (reward, FindRewardDrop(reward))))
        {
            processor.ProcessDrop(reward);
            new PurchaseDropEvent(reward.DropConfig!).Invoke();
        }
        return rewards.Count > 0;
    }
}
