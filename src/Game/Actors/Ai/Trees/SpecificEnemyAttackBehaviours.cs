/*
 * Creates the two steps of the attack; Attack starts only after Move has succeeded, and a failed
 * Move ends the order at once.
 */
namespace Qel.Vo.AI;

using static GlobalEnums;

/// <summary>The order to attack an enemy on a tile.</summary>
public sealed class SpecificEnemyAttackBehaviours : BaseUserActionsContainer
{
    public SpecificEnemyAttackBehaviours(ActorAnimal actor, AnimalBehaviourStorage storage)
    {
        // Unlike SpecificAttackDynamicSequence, which reads the AutoAttack numbers, this order has
        // its own entries under SpecificAttack.
        var numbers = new BehaviourNumbers(storage, BehaviourSequence.SpecificAttack);
        Move = new AttackMoveSpecificEnemy(actor, numbers.Speed(BehaviourType.AttackMove), numbers.Offset(BehaviourType.AttackMove), "SpecificAttack: AttackMove");
        Attack = new AttackEnemy(actor, numbers.Duration(BehaviourType.AttackEnemy), "SpecificAttack: AttackEnemy");
        Steps(Move, Attack);
    }

    public IDynamicActorBehaviour Move { get; }
    public IDynamicActorBehaviour Attack { get; }
}
