namespace Qel.Vo;

/// <summary>Runs several steps at the same time. The first whose wait is over continues the tutorial.</summary>
public sealed class TutorialChain(params TutorialStepBase[] steps) : TutorialStepBase
{
    public override bool IsPossible => Array.TrueForAll(steps, step => step.IsPossible);

    internal override bool NeedsAttention => Array.Exists(steps, step => step.NeedsAttention);
    internal override bool IsAtWindow => Array.Exists(steps, step => step.IsAtWindow);

    public override TutorialWaiter Process(TutorialController controller)
    {
        var waiter = TutorialWaiter.StartNextInstant;
        foreach (var step in steps) waiter = (TutorialWaiter)Math.Max((int)waiter, (int)step.Process(controller));
        return waiter;
    }

    public override void FinalizeStep()
    {
        foreach (var step in steps) step.FinalizeStep();
    }
}
