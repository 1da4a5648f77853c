namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Work on a thing beside which the bird stands. It is broken off when that thing is gone.</summary>
public abstract class Work<T>(ActorAnimal animal, string actionId) : BaseDynamicActorBehaviour(animal, actionId) where T : ActorStatic
{
    Routine? _watch;

    /// <summary>What it works on now.</summary>
    protected T? Thing { get; private set; }

    public override void Dispose()
    {
        _watch?.Stop();
        base.Dispose();
    }

    /// <summary>What there is to work on here.</summary>
    protected virtual T? Find() => AtTarget<T>();

    protected void Begin(T thing)
    {
        Thing = thing;
        LookAt(thing);
        _watch = _dynamicActor.Run(Watch(thing));
    }

    /// <summary>False when it was not at work.</summary>
    protected bool TryEnd()
    {
        if (Thing == null) return false;
        Thing = null;
        _watch?.Stop();
        return true;
    }

    IEnumerator<Wait> Watch(T thing)
    {
        while (Find() == thing) yield return Wait.Frame;
        Stop();
    }
}
