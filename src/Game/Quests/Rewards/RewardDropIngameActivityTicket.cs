namespace Qel.Vo;

/// <summary>Gives the golden ticket, which opens the second row of prizes of a trip.</summary>
public sealed class RewardDropIngameActivityTicket : IRewardDrop
{
    public void ProcessDrop(RewardDropParam dropParam)
    {
        var (trips, type) = (PlayerProfile.Instance.IngameActivityModel, dropParam.ShopConfig.ToIngameActivityType()!.Value);
        // Paid after the end, the ticket opens the prizes that were won. Without any, it is kept for the next trip.
        if (trips.GetActivityItem(type) is { IsPremiumActivated: false } trip && (!trip.IsOver || trip.ReachedSteps > 0)) trip.IsPremiumActivated = true;
        else trips.GetIngameActivityInfo(type)?.HasTicket = true;
    }

    public bool IsValid(RewardDropParam dropParam) =>
        dropParam.ShopConfig is { Type: ShopItemConfig.ItemType.ingame_activity_pass } row && row.ToIngameActivityType() != null;
}
