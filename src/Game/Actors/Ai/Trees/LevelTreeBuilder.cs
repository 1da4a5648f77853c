/*
 * Builds a tree with one weighted choice at the top, so no branch has a fixed priority as in
 * CampTreeBuilder.
 */
namespace Qel.Vo.AI;

using static GlobalEnums;

/// <summary>The tree for levels, where birds never get tired and cannot build.</summary>
public sealed class LevelTreeBuilder : BaseTreeBuilder
{
    public LevelTreeBuilder(ActorAnimal actor)
    {
        var idling = Auto(new AutoIdlingSequence(actor, Storage));
        var collecting = Auto(new AutoCollectingSequence(actor, Storage));
        var attack = Auto(new AutoAttackSequence(actor, Storage));
        var attackDynamic = Auto(new AutoAttackDynamicSequence(actor, Storage));
        // SwitchToSequence looks in this list for the exact class of an order; asking for one that
        // is not here, such as SpecificBuildingBehaviours, logs an error and leaves the bird
        // stopped.
        UserBehaviourSequences.AddRange(
        [
            new CollectingFromSpecificTileBehaviours(actor, Storage), new UserIdleWalkingBehaviours(actor, Storage), new UserIdleWaitingBehaviours(actor, Storage),
            new SpecificEnemyAttackBehaviours(actor, Storage), new SpecificAttackDynamicSequence(actor, Storage),
        ]);

        // The AutoAttack weight is used twice, so a change to it shifts the chances of both attack
        // branches together.
        InitTree(Kept(BT.WeightSelector().Do(
            Weighted(BehaviourSequence.AutoIdling, Steps(idling.Move, idling.Wait)),
            Weighted(BehaviourSequence.AutoCollecting, Steps(collecting.Move, collecting.Collecting, collecting.Drag, collecting.Drop)),
            Weighted(BehaviourSequence.AutoAttack, Steps(attack.Move, attack.Attack)),
            Weighted(BehaviourSequence.AutoAttack, Steps(attackDynamic.Move, attackDynamic.Attack)))));
    }
}
