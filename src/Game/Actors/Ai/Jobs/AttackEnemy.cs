namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Attacks an enemy on a tile repeatedly until the enemy or the bird is gone.</summary>
public sealed class AttackEnemy(ActorAnimal animal, float duration, string actionId) : Work<ActorStaticEnemy>(animal, actionId)
{
    // The share of an attack's duration after which the beak hits.
    const float Hit = .38f;

    static readonly Vector3 _middle = new(0, .7f, 0);

    public override void Stop()
    {
        if (TryEnd()) Gait.Rest();
        base.Stop();
    }

    protected override void Execute()
    {
        if (Find() is not { } enemy)
        {
            Stop();
            return;
        }
        Begin(enemy);
        CurrentAction = new Engine.Sequence(_dynamicActor).Id(_actionId)
            .Call(() => Gait.Play("attack", duration)).Wait(duration * Hit).Call(() => Strike(enemy)).Wait(duration * (1 - Hit)).Loop();
    }

    void Strike(ActorStaticEnemy enemy)
    {
        if (enemy.IsAlive() && !Blow.TryLand(_dynamicActor, enemy.TransformPosition + _middle, enemy.TakeDamage)) Stop();
    }
}
