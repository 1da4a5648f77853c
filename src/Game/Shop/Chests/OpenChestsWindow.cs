namespace Qel.Vo.UI;

/// <summary>Shows what chests hold, buys their padlocks, and opens them.</summary>
public sealed class OpenChestsWindow : Window
{
    /// <summary>Nothing can be asked yet, so the answer is yes.</summary>
    internal static void Offer(OpenChestsWindowArgs args)
    {
        var chest = args.Chest;
        if (chest.Locked)
        {
            var price = chest.Data!.Price;
            if (!PlayerProfile.Instance.ResourcesModel.SubtractResource(ResourceType.Crystal, price)) return;
            new AnalyticSpendVirtualCurrency(ResourceType.Crystal, price, chest.Data.CurType.ToString(), "unlock_chest").Invoke();
            chest.Unlock();
        }
        chest.OpenChest();
    }
}
