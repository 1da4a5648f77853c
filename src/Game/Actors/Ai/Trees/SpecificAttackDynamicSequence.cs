namespace Qel.Vo.AI;

using static GlobalEnums;

/// <summary>The order to attack a bug.</summary>
public sealed class SpecificAttackDynamicSequence : BaseUserActionsContainer
{
    public SpecificAttackDynamicSequence(ActorAnimal actor, AnimalBehaviourStorage storage)
    {
        // Uses the numbers for attacks that birds start by themselves.
        var numbers = new BehaviourNumbers(storage, BehaviourSequence.AutoAttack);
        var speed = numbers.Speed(BehaviourType.AttackMove);
        Move = new AttackDynamicMoveSpecific(actor, speed, numbers.Offset(BehaviourType.AttackMove), "AutoAttackDynamic: AttackMove");
        Attack = new AttackDynamicEnemy(actor, speed, "AutoAttackDynamic: AttackEnemy");
        Steps(Move, Attack);
    }

    public IDynamicActorBehaviour Move { get; }
    public IDynamicActorBehaviour Attack { get; }
}
