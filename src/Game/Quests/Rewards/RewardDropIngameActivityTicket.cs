namespace Qel.Vo;

/// <summary>Opens the second row of prizes of a trip.</summary>
public sealed class RewardDropIngameActivityTicket : IRewardDrop
{
    public void ProcessDrop(RewardDropParam dropParam)
    {
        var trip = dropParam.ShopConfig.ToIngameActivityType()!.Value;
        if (PlayerProfile.Instance.IngameActivityModel.GetActivityItem(trip) is { } item) item.IsPremiumActivated = true;
        else Log.Error($"A ticket for {trip} was bought after its end");
    }

    public bool IsValid(RewardDropParam dropParam) =>
        dropParam.ShopConfig is { Type: ShopItemConfig.ItemType.ingame_activity_pass } row && row.ToIngameActivityType() != null;
}
