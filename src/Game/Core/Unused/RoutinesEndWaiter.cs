namespace Qel.Vo;

/// <summary>Runs routines in parallel and raises an event when the last one ends.</summary>
public sealed class RoutinesEndWaiter(Component holder)
{
    readonly List<IEnumerator<Wait>> _waitRoutines = [];
    int _waitCounter, _round;

    public event Action? OnEnded;

    public bool IsEnded => _waitCounter < 1;

    public void AddRoutine(IEnumerator<Wait> routine) => _waitRoutines.Add(routine);

    public void StartWaiting()
    {
        _waitCounter = _waitRoutines.Count;
        _round++;
        foreach (var routine in _waitRoutines.ToArray()) holder.Run(Follow(routine, _round));
    }

    /// <summary>Forgets all routines. Running ones continue, but their end is ignored.</summary>
    public void Clear()
    {
        _waitRoutines.Clear();
        _waitCounter = 0;
        _round++;
    }

    IEnumerator<Wait> Follow(IEnumerator<Wait> routine, int round)
    {
        yield return Wait.For(routine);
        if (round == _round && --_waitCounter < 1) OnEnded?.Invoke();
    }
}
