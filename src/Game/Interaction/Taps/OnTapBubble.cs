namespace Qel.Vo;

/// <summary>A bubble gives what it holds when it is tapped.</summary>
public sealed partial class OnTapBubble : OnTapAction
{
    public void SetAsReward() { }

    public override bool Launch() => default;
}
