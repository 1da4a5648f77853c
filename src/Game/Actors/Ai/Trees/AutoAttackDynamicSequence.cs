namespace Qel.Vo.AI;

using static GlobalEnums;

/// <summary>On bugs.</summary>
public sealed class AutoAttackDynamicSequence : BaseAutoBehaviourSequence
{
    public AutoAttackDynamicSequence(ActorAnimal actor, AnimalBehaviourStorage storage)
    {
        var numbers = new BehaviourNumbers(storage, BehaviourSequence.AutoAttack);
        var speed = numbers.Speed(BehaviourType.AttackMove);
        // A rush takes as many seconds as the way there has units a second.
        _behavioursList =
        [
            Move = new AttackDynamicMove(actor, speed, numbers.Offset(BehaviourType.AttackMove), "AutoAttackDynamic: AttackMove"),
            Attack = new AttackDynamicEnemy(actor, speed, "AutoAttackDynamic: AttackEnemy"),
        ];
    }

    public IDynamicActorBehaviour Move { get; }
    public IDynamicActorBehaviour Attack { get; }
}
