namespace Qel.Vo;

public sealed class TutorialWaitForEvent<T>(Predicate<T>? condition) : TutorialWaiterBase where T : EventBase
{
    public override TutorialWaiter Process(TutorialController controller)
    {
        Observe<T>(e => condition == null || condition(e));
        return base.Process(controller);
    }
}
