namespace Qel.Vo.AI;

/// <summary>What a bird does after an order.</summary>
public sealed class BehaviourStopHandler(BehaviourSwitcher _switcher)
{
    public void OnBehaviourSequenceStop(BehaviourStateChangeData data)
    {
        if (data.State == NodeStates.SUCCESS) _switcher.SwitchToTree();
        else if (data.State == NodeStates.FAILURE) OnBehaviourFailure(data.Behaviour);
    }

    /// <summary>One that was picked up on its way waits for the end of the drag.</summary>
    public void OnBehaviourFailure(IDynamicActorBehaviour behaviour)
    {
        if (behaviour is not DragMove) _switcher.SwitchToSequence(typeof(UserIdleWaitingBehaviours), true);
    }
}
