namespace Qel.Vo.UI;

public sealed class UnlockBigBubbleWindowArgs(Action onBuy, BigBubbleItemData bubbleData) : IWindowArgs
{
    public Action OnBuy { get; } = onBuy;
    public BigBubbleItemData BubbleData { get; } = bubbleData;
}
