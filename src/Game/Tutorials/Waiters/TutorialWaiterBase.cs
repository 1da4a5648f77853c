namespace Qel.Vo;

/// <summary>A step that holds the tutorial until something has happened.</summary>
public abstract class TutorialWaiterBase : TutorialStepBase
{
    TutorialController _controller = null!;

    public override TutorialWaiter Process(TutorialController controller)
    {
        _controller = controller;
        return TutorialWaiter.Block;
    }

    /// <summary>Continues the tutorial before this call returns.</summary>
    public void EndWait() => _controller.EndWait();

    public override void FinalizeStep() => EventObserversDisposer.ClearEventObservers(this);

    protected void Observe<T>(Predicate<T> isAwaited) where T : EventBase => this.On<T>(e =>
    {
        if (isAwaited(e)) EndWait();
    });
}
