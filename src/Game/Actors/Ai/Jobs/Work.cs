namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Base of work on a thing beside the bird. The work stops when the thing is gone.</summary>
public abstract class Work<T>(ActorAnimal animal, string actionId) : BaseDynamicActorBehaviour(animal, actionId) where T : ActorStatic
{
    Routine? _watch;

    /// <summary>The thing that the bird is working on; null when it is not working.</summary>
    protected T? Thing { get; private set; }

    public override void Dispose()
    {
        _watch?.Stop();
        base.Dispose();
    }

    /// <summary>Finds the thing to work on at the target tile.</summary>
    protected virtual T? Find() => AtTarget<T>();

    protected void Begin(T thing)
    {
        Thing = thing;
        LookAt(thing);
        _watch = _dynamicActor.Run(Watch(thing));
    }

    /// <summary>Ends the work. False when the bird was not working.</summary>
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
