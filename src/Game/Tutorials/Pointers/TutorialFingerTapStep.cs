namespace Qel.Vo;

public sealed class TutorialFingerTapStep(Func<Component?> target, bool isTwice) : TutorialStepBase
{
    public override bool IsPossible => TutorialTarget.AreaOf(target()) != null;

    public override TutorialWaiter Process(TutorialController controller)
    {
        controller.TutorialContext.GetTutorContext<TutorialFingerTap>().StartAnimation(target, isTwice);
        return TutorialWaiter.None;
    }
}
