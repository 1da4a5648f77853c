namespace Qel.Vo;

/// <summary>Several steps at the same time. The first that has waited long enough moves the lesson on.</summary>
public sealed class TutorialChain(params TutorialStepBase[] steps) : TutorialStepBase
{
    public override bool IsPossible => Array.TrueForAll(steps, step => step.IsPossible);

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
