namespace Qel.Vo;

public sealed class TutorialStepAction(Action action, bool needsAttention = false) : TutorialStepBase
{
    internal override bool NeedsAttention => needsAttention;

    public override TutorialWaiter Process(TutorialController controller)
    {
        action();
        return TutorialWaiter.StartNextInstant;
    }
}
