namespace Qel.Vo;

/// <summary>Makes the television tappable. A tap has no effect yet.</summary>
public sealed class OnTapTv : OnTapAction
{
    public override bool Launch() => true;
}
