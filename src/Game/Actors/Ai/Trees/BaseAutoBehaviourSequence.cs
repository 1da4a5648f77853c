namespace Qel.Vo.AI;

/// <summary>Behaviours that belong together. The tree of a bird decides when each of them has its turn.</summary>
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
