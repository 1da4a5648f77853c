namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Waits for a while.</summary>
public sealed class IdleWaiting(ActorAnimal animal, float pauseDuration, string actionId) : BaseDynamicActorBehaviour(animal, actionId)
{
    // The factor for the waiting time of tired birds that have no house.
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

    // Birds inside a house are inactive and do not count the time; the house wakes them.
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
