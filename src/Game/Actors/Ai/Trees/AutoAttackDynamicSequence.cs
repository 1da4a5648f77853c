namespace Qel.Vo.AI;

using static GlobalEnums;

/// <summary>The behaviours with which a bird attacks bugs by itself.</summary>
public sealed class AutoAttackDynamicSequence : BaseAutoBehaviourSequence
{
    public AutoAttackDynamicSequence(ActorAnimal actor, AnimalBehaviourStorage storage)
    {
        var numbers = new BehaviourNumbers(storage, BehaviourSequence.AutoAttack);
        var speed = numbers.Speed(BehaviourType.AttackMove);
        // The table has no duration for an attack, so the number for the speed is also used as its seconds.
        _behavioursList =
        [
            Move = new AttackDynamicMove(actor, speed, numbers.Offset(BehaviourType.AttackMove), "AutoAttackDynamic: AttackMove"),
            Attack = new AttackDynamicEnemy(actor, speed, "AutoAttackDynamic: AttackEnemy"),
        ];
    }

    public IDynamicActorBehaviour Move { get; }
    public IDynamicActorBehaviour Attack { get; }
}
