namespace Qel.Vo;

/// <summary>Does something and goes on at once.</summary>
public sealed class TutorialStepAction(Action action) : TutorialStepBase
{
    public override TutorialWaiter Process(TutorialController controller)
    {
        action();
        return TutorialWaiter.StartNextInstant;
    }
}
