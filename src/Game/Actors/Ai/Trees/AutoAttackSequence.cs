/*
 * Creates the move and the attack from the numbers stored for AutoAttack. Both objects are put in
 * _behavioursList and also in the properties, so a tree can visit each by name while the list
 * holds the same instances.
 */
namespace Qel.Vo.AI;

using static GlobalEnums;

/// <summary>The behaviours with which a bird attacks enemies on tiles by itself.</summary>
public sealed class AutoAttackSequence : BaseAutoBehaviourSequence
{
    public AutoAttackSequence(ActorAnimal actor, AnimalBehaviourStorage storage)
    {
        var numbers = new BehaviourNumbers(storage, BehaviourSequence.AutoAttack);
        _behavioursList =
        [
            Move = new AttackMove(actor, numbers.Speed(BehaviourType.AttackMove), numbers.Offset(BehaviourType.AttackMove), "AutoAttack: AttackMove"),
            Attack = new AttackEnemy(actor, numbers.Duration(BehaviourType.AttackEnemy), "AutoAttack: AttackEnemy"),
        ];
    }

    public IDynamicActorBehaviour Move { get; }
    public IDynamicActorBehaviour Attack { get; }
}
