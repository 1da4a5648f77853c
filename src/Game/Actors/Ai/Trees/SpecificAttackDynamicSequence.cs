namespace Qel.Vo.AI;

using static GlobalEnums;

/// <summary>On a bug.</summary>
public sealed class SpecificAttackDynamicSequence : BaseUserActionsContainer
{
    public SpecificAttackDynamicSequence(ActorAnimal actor, AnimalBehaviourStorage storage)
    {
        // The same numbers as on a bird's own account.
        var numbers = new BehaviourNumbers(storage, BehaviourSequence.AutoAttack);
        var speed = numbers.Speed(BehaviourType.AttackMove);
        Move = new AttackDynamicMoveSpecific(actor, speed, numbers.Offset(BehaviourType.AttackMove), "AutoAttackDynamic: AttackMove");
        Attack = new AttackDynamicEnemy(actor, speed, "AutoAttackDynamic: AttackEnemy");
        Steps(Move, Attack);
    }

    public IDynamicActorBehaviour Move { get; }
    public IDynamicActorBehaviour Attack { get; }
}
