namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Attacks a bug: the bird rushes at it, hits it, runs past it and turns back.</summary>
public sealed class AttackDynamicEnemy(ActorAnimal animal, float duration, string actionId) : BaseDynamicActorBehaviour(animal, actionId)
{
    const float Strike = .3f;

    static readonly Vector3 _middle = new(0, .3f, 0);

    float _chargeOffsetDistance;
    Routine? _attack;

    ActorBugEnemy? Enemy => _dynamicActor.CurAttackDynamicEnemy is { } enemy && enemy.IsAlive() ? enemy : null;

    public override void Stop()
    {
        _attack?.Stop();
        _dynamicActor.CurAttackDynamicEnemy = null;
        base.Stop();
    }

    public override void Reset(bool keepActionAlive)
    {
        _attack?.Stop();
        base.Reset(keepActionAlive);
    }

    public override void Dispose()
    {
        _attack?.Stop();
        base.Dispose();
    }

    protected override void Execute()
    {
        if (Enemy is not { } enemy)
        {
            Stop();
            return;
        }
        _chargeOffsetDistance = Vector3.Distance(enemy.TransformPosition, _dynamicActor.TransformPosition);
        _attack = _dynamicActor.Run(Attack());
    }

    IEnumerator<Wait> Attack()
    {
        while (Enemy is { } enemy)
        {
            var start = _dynamicActor.TransformPosition;
            yield return CurrentAction = Follow(enemy, _dynamicActor.DOChase(enemy, duration / 2).Ease(Ease.InQuad));
            if (Enemy == null) break;
            Gait.Play("peck", Strike);
            if (!Blow.TryLand(_dynamicActor, enemy.TransformPosition + _middle, enemy.TakeDamage) || Enemy == null) break;
            var way = enemy.Object.Find<ObjectMoveDirection>() is { IsMoving: true } moved ? moved.MoveDirectionNormalized : start.Direction();
            yield return CurrentAction = Follow(enemy, _dynamicActor.MoveToWorld(_dynamicActor.TransformPosition + way * _chargeOffsetDistance, duration / 2));
        }
        Stop();
    }

    Engine.Sequence Follow(ActorBugEnemy enemy, Tween way) => new Engine.Sequence(_dynamicActor).Id(_actionId).Append(way).OnStep(() =>
    {
        if (enemy.IsAlive()) _dynamicActor.AnimalVisual?.UpdateLook(enemy.TransformPosition.X);
    });
}
