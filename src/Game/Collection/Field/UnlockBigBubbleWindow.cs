namespace Qel.Vo.UI;

/// <summary>Offers a big bubble for crystals.</summary>
public sealed class UnlockBigBubbleWindow : Window
{
    /// <summary>Nothing can be asked yet, so the answer is yes.</summary>
    internal static void Offer(UnlockBigBubbleWindowArgs args)
    {
        var cost = ActorConfigStorage.Instance.GetActorConfig(args.BubbleData.Actors.FirstOrDefault()?.CurType)?.Params.GetParam("big_bubble_cost") ?? 0;
        new AnalyticSpendVirtualCurrency(ResourceType.Crystal, cost, nameof(ActorDynamicType.Big_bubble), "big_bubble_unlock").Invoke();
        args.OnBuy();
    }
}
