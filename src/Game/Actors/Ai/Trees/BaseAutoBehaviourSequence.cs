namespace Qel.Vo.AI;

/// <summary>Holds what belongs together in a bird's tree of decisions. The tree says in which order.</summary>
public abstract class BaseAutoBehaviourSequence(ActorAnimal actor, AnimalBehaviourStorage storage) : BehaviourBundle(actor, storage)
{
    public void Reset()
    {
        foreach (var behaviour in _behavioursList) behaviour.Reset(false);
    }
}
