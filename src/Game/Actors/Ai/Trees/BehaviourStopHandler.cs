namespace Qel.Vo.AI;

/// <summary>Decides what a bird does after an order has ended.</summary>
public sealed class BehaviourStopHandler(BehaviourSwitcher _switcher)
{
    public void OnBehaviourSequenceStop(BehaviourStateChangeData data)
    {
        if (data.State == NodeStates.SUCCESS) _switcher.SwitchToTree();
        else if (data.State == NodeStates.FAILURE) OnBehaviourFailure(data.Behaviour);
    }

    /// <summary>The bird waits for a moment. After a stopped DragMove it does not, since the player is holding it.</summary>
    public void OnBehaviourFailure(IDynamicActorBehaviour behaviour)
    {
        if (behaviour is not DragMove) _switcher.SwitchToSequence(typeof(UserIdleWaitingBehaviours), true);
    }
}
