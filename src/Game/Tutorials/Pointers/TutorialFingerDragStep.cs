namespace Qel.Vo;

public sealed class TutorialFingerDragStep(Cell posFrom, Cell posTo) : TutorialStepBase
{
    public override TutorialWaiter Process(TutorialController controller)
    {
        controller.TutorialContext.GetTutorContext<TutorialFingerDragAnimation>().StartAnimation(posFrom, posTo);
        return TutorialWaiter.None;
    }
}
