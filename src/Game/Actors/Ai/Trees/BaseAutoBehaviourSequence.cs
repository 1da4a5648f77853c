namespace Qel.Vo.AI;

/// <summary>Base of behaviours that belong together. The bird's behaviour tree decides when each of them runs.</summary>
public abstract class BaseAutoBehaviourSequence : IDisposable
{
    protected IReadOnlyList<IDynamicActorBehaviour> _behavioursList = [];

    public void Reset()
    {
        foreach (var behaviour in _behavioursList) behaviour.Reset(false);
    }

    public virtual void Dispose()
    {
        foreach (var behaviour in _behavioursList) behaviour.Dispose();
        GC.SuppressFinalize(this);
    }
}
