namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Moves to the bug that the player has chosen.</summary>
public sealed class AttackDynamicMoveSpecific(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : AttackDynamicMove(animal, speed, tileCenterOffset, actionId)
{
    protected override void Execute() => MoveToEnemy();
}
