namespace Qel.Vo;

/// <summary>Waits some time, or until a condition is true.</summary>
public sealed class TutorialWhileWaiter(Func<Wait> awaited, bool isAtWindow = false) : TutorialWaiterBase
{
    Routine? _routine;

    internal override bool IsAtWindow => isAtWindow;

    public override TutorialWaiter Process(TutorialController controller)
    {
        _routine = controller.TutorialManager.Run(WaitAndEnd());
        return base.Process(controller);
    }

    public override void FinalizeStep()
    {
        base.FinalizeStep();
        _routine?.Stop();
    }

    IEnumerator<Wait> WaitAndEnd()
    {
        yield return awaited();
        EndWait();
    }
}
