namespace Qel.Vo.UI;

/// <summary>Gives resources. What exceeds the player's limit is put on the field or kept in the camp.</summary>
public sealed class RewardDropResources : IRewardDrop
{
    const float FocusSeconds = .9f;

    [Inject] internal IPlaygroundLayersContainer? _playgroundLayersContainer;
    [Inject] internal ICellConverter _cellConverter = null!;
    [Inject] internal CameraBehaviour _cameraBehaviour = null!;

    static ResourcesModel Purse => PlayerProfile.Instance.ResourcesModel;

    public bool IsValid(RewardDropParam dropParam) => dropParam.DropConfig is { ResourceDrop: not ResourceType.None };

    public void ProcessDrop(RewardDropParam dropParam)
    {
        var (resource, amount) = (dropParam.DropConfig!.ResourceDrop, dropParam.DropConfig.Value);
        if (GameLevelManager.GetInGameActivity().GetIngameActivityCurrency(resource) != resource)
        {
            PlayerProfile.Instance.CampModel.UnclaimedTrailerRewards.AddUnclaimed(Pile(resource, amount));
            return;
        }
        var excess = (int)Math.Max(0, (long)Purse[resource] + amount - Purse.GetFullAmount(resource));
        Purse.AddResource(new(resource, amount - excess));
        if (excess > 0) Keep(resource, excess, dropParam.ShopConfig);
        new AnalyticEarnVirtualCurrency(resource, GlobalEnums.EarnSource.store_card_drop, amount - excess, "").Invoke();
    }

    static StaticExtraResourceItemData Pile(ResourceType resource, int amount) => new(default) { Count = amount, ResourceType = resource };

    void Keep(ResourceType resource, int excess, ShopItemConfig? shopItem)
    {
        if (_playgroundLayersContainer == null || !GameLevelManager.IsCampOrInGameActivity())
        {
            shopItem.GetRewardModelByIngameActivity().AddUnclaimed(Pile(resource, excess));
            return;
        }
        new OnExtraResourceGained(resource, excess, default).Invoke();
        _cameraBehaviour.FocusAtPosition(_cellConverter.CellToWorld(default), FocusSeconds, 0);
    }
}
