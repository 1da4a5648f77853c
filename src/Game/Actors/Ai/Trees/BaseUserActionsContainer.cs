namespace Qel.Vo.AI;

/// <summary>Base of the orders of the player. An order has several steps; each one starts when the previous one has succeeded.</summary>
public abstract class BaseUserActionsContainer : IDisposable
{
    IReadOnlyList<IDynamicActorBehaviour> _behavioursList = [];
    int _index;

    /// <summary>Raised when the last step has succeeded or any step has failed.</summary>
    public event Action<BehaviourStateChangeData>? Stopped;

    /// <summary>While false, the results of the steps are ignored.</summary>
    public bool isActive { get; internal set; }

    public void Run()
    {
        isActive = false;
        foreach (var behaviour in _behavioursList) behaviour.Reset(false);
        (isActive, _index) = (true, 0);
        _behavioursList[0].Visit();
    }

    public void MuteSequence() => isActive = false;

    public virtual void Dispose()
    {
        foreach (var behaviour in _behavioursList)
        {
            behaviour.ActionStateChanged -= OnStateChange;
            behaviour.Dispose();
        }
        GC.SuppressFinalize(this);
    }

    /// <summary>Sets the steps in the order in which they run.</summary>
    protected void Steps(params IReadOnlyList<IDynamicActorBehaviour> behaviours)
    {
        _behavioursList = behaviours;
        foreach (var behaviour in behaviours) behaviour.ActionStateChanged += OnStateChange;
    }

    protected virtual void OnSequenceFinish(IDynamicActorBehaviour behaviour, NodeStates state)
    {
        if (_index < _behavioursList.Count - 1) _behavioursList[++_index].Visit();
        else Stopped?.Invoke(new(this, behaviour, state));
    }

    protected virtual void OnSequenceFailure(IDynamicActorBehaviour behaviour, NodeStates state) => Stopped?.Invoke(new(this, behaviour, state));

    void OnStateChange(IDynamicActorBehaviour behaviour, NodeStates state)
    {
        if (!isActive) return;
        if (state == NodeStates.FAILURE) OnSequenceFailure(behaviour, state);
        else if (state == NodeStates.SUCCESS) OnSequenceFinish(behaviour, state);
    }
}
