namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>After the bug that it was told to chase.</summary>
public sealed class AttackDynamicMoveSpecific(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : AttackDynamicMove(animal, speed, tileCenterOffset, actionId)
{
    protected override void Execute() => MoveToEnemy();
}
