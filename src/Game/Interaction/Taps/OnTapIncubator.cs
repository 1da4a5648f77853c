namespace Qel.Vo;

public sealed class OnTapIncubator : OnTapAction
{
    public override bool Launch()
    {
        (Target as IncubatorActor)?.OpenIncubatorWindow();
        return true;
    }
}
