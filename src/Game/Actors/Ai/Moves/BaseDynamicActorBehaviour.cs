/*
 * Drives a behaviour by repeated calls of Visit. From FAILURE, which is also the initial state, a
 * visit sets RUNNING and calls Execute, which derived classes use to start the animation in
 * CurrentAction. Further visits return RUNNING until OnCompleted or Stop changes the state.
 * SUCCESS is returned by one visit, which also sets FAILURE, so that the visit after it starts
 * anew.
 */
namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Base of behaviours that take some time. It keeps their state and their running animation.</summary>
public abstract class BaseDynamicActorBehaviour(ActorAnimal dynamicActor, string actionId) : IDynamicActorBehaviour
{
    protected readonly ActorAnimal _dynamicActor = dynamicActor;
    protected readonly string _actionId = actionId;
    Tween? _currentAction;

    public event Action<IDynamicActorBehaviour, NodeStates>? ActionStateChanged;

    public NodeStates State { get; private set; }

    protected AnimalAI AnimalAi => _dynamicActor.AI;
    protected AnimalGait Gait => _dynamicActor.Gait;

    /// <summary>The running animation. It pauses while the game is locked.</summary>
    protected Tween? CurrentAction
    {
        get => _currentAction;
        set
        {
            _currentAction = value;
            if (value != null) TweenGameplayProcess.CreateProcess(GameLock.Gameplay, value);
        }
    }

    /// <summary>True when the behaviour was stopped after its start. The next visit then returns the failure.</summary>
    protected virtual bool IsEndUntold => CurrentAction != null;

    public virtual NodeStates Visit()
    {
        switch (State)
        {
            case NodeStates.SUCCESS:
                ForgetAction();
                SetState(NodeStates.FAILURE);
                return NodeStates.SUCCESS;
            // Stop kills the animation but leaves CurrentAction set, which marks a failure not yet
            // returned. This visit returns it and clears the mark; the next one starts the
            // behaviour again.
            case NodeStates.FAILURE when IsEndUntold:
                ForgetAction();
                return NodeStates.FAILURE;
            case NodeStates.FAILURE:
                SetState(NodeStates.RUNNING);
                _dynamicActor.CurrentBehaviour = this;
                Execute();
                break;
        }
        // Execute may already have called Stop, for instance when a move finds no tile, so the
        // state is read afresh here.
        return State;
    }

    public virtual void Stop()
    {
        CurrentAction?.Kill();
        SetState(NodeStates.FAILURE);
    }

    public virtual void Reset(bool keepActionAlive)
    {
        if (!keepActionAlive) CurrentAction?.Kill();
        SetState(NodeStates.FAILURE);
        // Comes after Kill, which needs the reference. With null here, the next visit starts at
        // once instead of first returning a failure.
        CurrentAction = null;
    }

    public virtual void Dispose()
    {
        EventObserversDisposer.ClearEventObservers(this);
        CurrentAction?.Kill();
        GC.SuppressFinalize(this);
    }

    public override string ToString() => _actionId;

    protected abstract void Execute();

    protected virtual void ForgetAction() => CurrentAction = null;

    protected virtual void OnCompleted() => SetState(NodeStates.SUCCESS);

    /// <summary>The thing on the bird's target tile, if it is of this class.</summary>
    protected T? AtTarget<T>() where T : ActorStatic =>
        _dynamicActor.TargetTile is { } tile && _dynamicActor.ActorsLayer.GetStaticActorAt(tile.position) is T thing && thing.IsAlive() ? thing : null;

    /// <summary>
    /// Passes true when the thing is to the left of the bird or at the same X.
    /// </summary>
    protected void LookAt(Actor thing) => _dynamicActor.AnimalVisual?.SetLook(thing.TransformPosition.X <= _dynamicActor.TransformPosition.X);

    protected void SetState(NodeStates newState)
    {
        if (!LogCategory.IsLogDisabled(LogCategory.Category.AI)) LogCategory.Info($"Set State {_actionId} {newState}", LogCategory.Category.AI);
        // Setting the same state again raises no event.
        if (newState != State) ActionStateChanged?.Invoke(this, newState);
        State = newState;
    }
}
