namespace Qel.Vo;

public sealed class TutorialClickMaskStep(Func<Component?> target, Action? onClick) : TutorialStepBase
{
    public override bool IsPossible => TutorialTarget.AreaOf(target()) != null;

    internal override bool NeedsAttention => true;

    public override TutorialWaiter Process(TutorialController controller)
    {
        controller.TutorialContext.GetTutorContext<TutorialClickMask>().SetTarget(target, onClick);
        return onClick == null ? TutorialWaiter.StartNextInstant : TutorialWaiter.None;
    }
}
