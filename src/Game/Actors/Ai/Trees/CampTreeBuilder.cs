/*
 * Builds a selector whose branches are tried from top to bottom, so their order is the bird's
 * priority: rest, make room, attack, a weighted choice, and idling at the end. A branch that fails
 * hands over to the next one. The player's orders are created here too but stay outside the tree,
 * where BehaviourSwitcher finds them by their class.
 */
namespace Qel.Vo.AI;

using static GlobalEnums;

/// <summary>The tree for the camp and trips. Tired birds rest, birds over the limit go into a house, and all others work or stroll.</summary>
public sealed class CampTreeBuilder : BaseTreeBuilder
{
    public CampTreeBuilder(ActorAnimal actor, AnimalFieldLimitManager? limit)
    {
        // Two sequences, so that the weighted stroll and the last branch do not share the state of
        // their behaviours.
        var (idling, stroll) = (Auto(new AutoIdlingSequence(actor, Storage)), Auto(new AutoIdlingSequence(actor, Storage)));
        var collecting = Auto(new AutoCollectingSequence(actor, Storage));
        var building = Auto(new AutoBuildingSequence(actor, Storage));
        var attack = Auto(new AutoAttackSequence(actor, Storage));
        var refill = Auto(new AutoEnergyRefillSequence(actor, Storage));
        UserBehaviourSequences.AddRange(
        [
            new CollectingFromSpecificTileBehaviours(actor, Storage), new UserIdleWalkingBehaviours(actor, Storage), new UserIdleWaitingBehaviours(actor, Storage),
            new SpecificEnergyRefillBehaviours(actor, Storage), new SpecificBuildingBehaviours(actor, Storage),
            new SpecificEnemyAttackBehaviours(actor, Storage), new SpecificAttackDynamicSequence(actor, Storage),
        ]);

        // The stroll is chosen by the weight of AutoEnergyRefill, while its speed, offset and
        // duration come from AutoIdling.
        InitTree(Kept(BT.Selector().Do(
            BT.ConditionAction(IsTired, Steps(refill.Move, refill.Refill)),
            BT.ConditionAction(IsOneTooMany, BT.Action(MakeRoom)),
            Steps(attack.Move, attack.Attack),
            Kept(BT.WeightSelector().Do(
                Weighted(BehaviourSequence.AutoEnergyRefill, Steps(stroll.Move, stroll.Wait)),
                Weighted(BehaviourSequence.AutoCollecting, Steps(collecting.Move, collecting.Collecting, collecting.Drag, collecting.Drop)),
                Weighted(BehaviourSequence.AutoBuilding, Steps(building.Move, building.Building)))),
            Steps(idling.Move, idling.Wait))));

        NodeStates IsTired() => Answer(actor.DataAnimal is { CurrentEnergy: 0 });

        // Without a limit manager the comparison gives false, so the branch fails before MakeRoom
        // would use the null limit.
        NodeStates IsOneTooMany() => Answer(limit?.IsNeedToLimitBird() == true);

        // Fails when there is no house, and the bird goes on working.
        NodeStates MakeRoom() => Answer(limit!.MoveAnimalToHouse(actor));

        static NodeStates Answer(bool isYes) => isYes ? NodeStates.SUCCESS : NodeStates.FAILURE;
    }
}
