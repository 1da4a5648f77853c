/*
 * Chases a bug through CurAttackDynamicEnemy: Execute stores the first bug found there, and
 * MoveToEnemy reads it back, so a derived class can skip the search. The move stops as failed when
 * that bug is missing or dead; otherwise it succeeds when the chase ends.
 */
namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Moves to the first bug on the field.</summary>
public class AttackDynamicMove(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : BaseMove(animal, speed, tileCenterOffset, actionId)
{
    protected override void Execute()
    {
        _dynamicActor.CurAttackDynamicEnemy = Actors.DynamicActors.Find(actor => actor is ActorBugEnemy) as ActorBugEnemy;
        MoveToEnemy();
    }

    protected override TileData? GetNextTargetTile() => null;

    protected void MoveToEnemy()
    {
        if (_dynamicActor.CurAttackDynamicEnemy is not { } enemy || !enemy.IsAlive())
        {
            Stop();
            return;
        }
        // Fixed once from the distance at the start: 6 units at speed 3 give 2 seconds.
        var seconds = Vector3.Distance(_dynamicActor.TransformPosition, enemy.TransformPosition) / Speed;
        var look = _dynamicActor.AnimalVisual;
        look?.UpdateLook(enemy.TransformPosition.X);
        CurrentAction = new Engine.Sequence(_dynamicActor).Append(_dynamicActor.DOChase(enemy, _tileCenterOffset, seconds)).Call(OnCompleted).Id(_actionId).OnStep(() =>
        {
            // The enemy can die during the chase, and the bird then keeps its last look.
            if (enemy.IsAlive()) look?.UpdateLook(enemy.TransformPosition.X);
        });
    }
}
