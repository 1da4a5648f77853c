namespace Qel.Vo.AI;

/// <summary>An order that a bird carries out step by step.</summary>
public abstract class BaseUserActionsContainer(ActorAnimal actor, AnimalBehaviourStorage storage) : BehaviourBundle(actor, storage)
{
    int _index;

    /// <summary>Once, when its last step is done or one of them has failed.</summary>
    public event Action<BehaviourStateChangeData>? Stopped;

    /// <summary>Off: whatever becomes of its steps concerns nobody.</summary>
    public bool isActive { get; set; }

    public void Run()
    {
        isActive = false;
        foreach (var behaviour in _behavioursList) behaviour.Reset(false);
        (isActive, _index) = (true, 0);
        _behavioursList[0].Visit();
    }

    public void MuteSequence() => isActive = false;

    public void OnStateChange(IDynamicActorBehaviour behaviour, NodeStates state)
    {
        if (!isActive) return;
        if (state == NodeStates.FAILURE) OnSequenceFailure(behaviour, state);
        else if (state == NodeStates.SUCCESS) OnSequenceFinish(behaviour, state);
    }

    public virtual void OnSequenceFinish(IDynamicActorBehaviour behaviour, NodeStates state)
    {
        if (_index < _behavioursList.Count - 1) _behavioursList[++_index].Visit();
        else Stopped?.Invoke(new(this, behaviour, state));
    }

    public virtual void OnSequenceFailure(IDynamicActorBehaviour behaviour, NodeStates state) => Stopped?.Invoke(new(this, behaviour, state));

    public override void Dispose()
    {
        foreach (var behaviour in _behavioursList) behaviour.ActionStateChanged -= OnStateChange;
        base.Dispose();
    }

    /// <summary>In the order in which they are done.</summary>
    protected void DoInOrder(params ReadOnlySpan<IDynamicActorBehaviour> behaviours)
    {
        foreach (var behaviour in behaviours)
        {
            _behavioursList.Add(behaviour);
            behaviour.ActionStateChanged += OnStateChange;
        }
    }
}
