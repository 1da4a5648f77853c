namespace Qel.Vo;

/// <summary>Points arrows at everything that the search finds, and updates them while the step lasts.</summary>
public sealed class TutorialPointerStep(Func<IEnumerable<Component>> targets, TutorialPointerDir direction, string label) : TutorialStepBase
{
    public override TutorialWaiter Process(TutorialController controller)
    {
        controller.TutorialContext.GetTutorContext<TutorialPointer>().Point(targets, direction, label);
        return TutorialWaiter.StartNextInstant;
    }
}
