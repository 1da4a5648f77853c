namespace Qel.Vo;

/// <summary>Arrows at all that a search finds, for as long as it finds them.</summary>
public sealed class TutorialPointerStep(Func<IEnumerable<Component>> targets, TutorialPointerDir direction, string label) : TutorialStepBase
{
    public override TutorialWaiter Process(TutorialController controller)
    {
        controller.TutorialContext.GetTutorContext<TutorialPointer>().Point(targets, direction, label);
        return TutorialWaiter.None;
    }
}
