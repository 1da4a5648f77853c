namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Stands about for a while.</summary>
public sealed class IdleWaiting(ActorAnimal animal, float pauseDuration, string actionId) : BaseDynamicActorBehaviour(animal, actionId)
{
    // Who has no strength left and no house takes a nap.
    const int Nap = 7;

    Routine? _waiter;

    protected override bool IsEndUntold => _waiter != null;

    public override void Stop()
    {
        ForgetAction();
        base.Stop();
    }

    public override void Reset(bool keepActionAlive)
    {
        ForgetAction();
        base.Reset(false);
    }

    public override void Dispose()
    {
        ForgetAction();
        base.Dispose();
    }

    // One that sleeps in a house waits until it is called.
    protected override void Execute()
    {
        if (_dynamicActor.Object.IsAwake) _waiter = _dynamicActor.Run(Wait());
    }

    protected override void ForgetAction()
    {
        _waiter?.Stop();
        _waiter = null;
    }

    IEnumerator<Wait> Wait()
    {
        for (var left = _dynamicActor.IsEnoughEnergy ? pauseDuration : pauseDuration * Nap; left > 0; left -= Clock.Delta) yield return Engine.Wait.Frame;
        OnCompleted();
    }
}
