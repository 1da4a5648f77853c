namespace Qel.Vo;

/// <summary>Shows nothing yet, but can be tapped.</summary>
public sealed class OnTapTv : OnTapAction
{
    public override bool Launch() => true;
}
