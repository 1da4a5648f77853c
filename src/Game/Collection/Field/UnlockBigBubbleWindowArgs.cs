namespace Qel.Vo.UI;

public sealed class UnlockBigBubbleWindowArgs(Action onBuy, BigBubbleItemData bubbleData) : IWindowArgs
{
    public Action OnBuy { get; } = onBuy;
    public BigBubbleItemData BubbleData { get; } = bubbleData;

    /// <summary>True once the bubble has burst.</summary>
    public bool IsOutdated => TimeController.TimesUp(BubbleData.DestroyTime);
}
