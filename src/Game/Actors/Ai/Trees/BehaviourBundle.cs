/*
 * Gives derived classes the actor, the table and a list of behaviours that Dispose goes through; a
 * behaviour missing from the list is not disposed here.
 */
namespace Qel.Vo.AI;

/// <summary>Behaviours of one bird, made once with the numbers of the table.</summary>
public abstract class BehaviourBundle(ActorAnimal actor, AnimalBehaviourStorage storage) : IDisposable
{
    protected readonly ActorAnimal _actor = actor;
    protected readonly AnimalBehaviourStorage _storage = storage;
    /// <summary>
    /// Read once, on creation, so Param keeps using the numbers of that place even if the current
    /// level changes later.
    /// </summary>
    protected readonly int _levelId = GameLevelManager.IsCampOrInGameActivity() ? GameLevelManager.CampLevelID : GameLevelManager.CurLevelID;
    protected readonly List<IDynamicActorBehaviour> _behavioursList = [];

    public virtual void Dispose()
    {
        foreach (var behaviour in _behavioursList) behaviour.Dispose();
        GC.SuppressFinalize(this);
    }

    protected float Param(GlobalEnums.BehaviourSequence sequence, GlobalEnums.BehaviourType behaviour, GlobalEnums.BehaviourParam param) =>
        _storage.GetParam(_levelId, sequence, behaviour, param);
}
