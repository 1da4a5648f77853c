namespace Qel.Vo;

public sealed class TutorialStepAction(Action action) : TutorialStepBase
{
    public override TutorialWaiter Process(TutorialController controller)
    {
        action();
        return TutorialWaiter.StartNextInstant;
    }
}
