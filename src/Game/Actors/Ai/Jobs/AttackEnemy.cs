namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Leaps at an enemy that stands on a tile, again and again, until one of them is gone.</summary>
public sealed class AttackEnemy(ActorAnimal animal, float duration, string actionId) : BaseDynamicActorBehaviour(animal, actionId)
{
    // Of one attack's time; then the beak hits.
    const float Hit = .38f;

    static readonly Vector3 _middle = new(0, .7f, 0);

    Routine? _checkingForEnemyActor;

    public override void Stop()
    {
        ResetAttack();
        base.Stop();
    }

    public override void Dispose()
    {
        _checkingForEnemyActor?.Stop();
        base.Dispose();
    }

    protected override void Execute()
    {
        if (FindEnemy() is not { } enemy)
        {
            Stop();
            return;
        }
        LookAt(enemy);
        _checkingForEnemyActor = _dynamicActor.Run(WatchEnemy(enemy));
        CurrentAction = new Engine.Sequence(_dynamicActor).Id(_actionId)
            .Call(() => Gait.Play("attack", duration)).Wait(duration * Hit).Call(() => Strike(enemy)).Wait(duration * (1 - Hit)).Loop();
    }

    void Strike(ActorStaticEnemy enemy)
    {
        if (!enemy.IsAlive()) return;
        Blow.Show(_dynamicActor, enemy.TransformPosition + _middle);
        try { enemy.TakeDamage(_dynamicActor.Config!.Attack_damage); }
        catch (Exception e)
        {
            Log.Error(e);
            Stop();
        }
    }

    ActorStaticEnemy? FindEnemy() =>
        _dynamicActor.TargetTile is { } tile && _dynamicActor.ActorsLayer.GetStaticActorAt(tile.position) is ActorStaticEnemy enemy && enemy.IsAlive() ? enemy : null;

    IEnumerator<Wait> WatchEnemy(ActorStaticEnemy enemy)
    {
        while (FindEnemy() == enemy) yield return Wait.Frame;
        Stop();
    }

    void ResetAttack()
    {
        if (_checkingForEnemyActor == null) return;
        _checkingForEnemyActor.Stop();
        _checkingForEnemyActor = null;
        Gait.Rest();
    }
}
