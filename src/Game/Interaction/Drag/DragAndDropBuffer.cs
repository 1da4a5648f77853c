namespace Qel.Vo;

/// <summary>All drags and drops that are under way.</summary>
public static class DragAndDropBuffer
{
    const LogCategory.Category Category = LogCategory.Category.DragAndDropBuffer;

    static readonly List<DragAndDropProcess> _dropProcesses = [];
    static readonly HashSet<IEnumerator<Wait>> _dropRoutines = [];

    /// <summary>The field cannot be saved meanwhile.</summary>
    public static int DropRoutinesCount => _dropRoutines.Count;

    public static void AddProcess(DragAndDropProcess dropProcess)
    {
        LogCategory.Info($"AddProcess {dropProcess.GetHashCode()}", Category);
        _dropProcesses.Add(dropProcess);
    }

    public static void RemoveProcess(DragAndDropProcess dropProcess)
    {
        if (!_dropProcesses.Remove(dropProcess)) return;
        LogCategory.Info($"RemoveProcess {dropProcess.GetHashCode()}", Category);
        EventObserversDisposer.ClearEventObservers(dropProcess);
    }

    public static bool Contains(DragAndDropProcess process) => _dropProcesses.Contains(process);

    /// <summary>A new place begins without the drags of the last one.</summary>
    public static void Clear()
    {
        LogCategory.Info("Clear", Category);
        foreach (var process in _dropProcesses) EventObserversDisposer.ClearEventObservers(process);
        _dropProcesses.Clear();
        _dropRoutines.Clear();
    }

    /// <summary>Whether anything is planned with it, by one process or by any.</summary>
    public static bool IsActorInActions(Actor? actor, DragAndDropProcess? dropProcess = null)
    {
        if (actor == null) return false;
        foreach (var process in _dropProcesses)
            if ((dropProcess == null || process == dropProcess) && process.HaveActionWith(actor)) return true;
        return false;
    }

    /// <summary>Whether something else than this is being dropped.</summary>
    public static bool HaveOtherDrop(Actor actor)
    {
        foreach (var process in _dropProcesses)
            foreach (var action in process.PotentialActions)
            {
                if (!action.IsValid || action.IsContainActor(actor)) continue;
                Log.Info($"Have parallel process {action.GetType().Name}");
                return true;
            }
        return false;
    }

    /// <summary>It counts until it has ended in whatever way: also by an error, or with its place.</summary>
    public static void StartNewDropRoutine(IEnumerator<Wait> routine)
    {
        _dropRoutines.Add(routine);
        GlobalRoutineHolder.StartNewRoutine(Follow(routine));
    }

    static IEnumerator<Wait> Follow(IEnumerator<Wait> routine)
    {
        try { yield return Wait.For(routine); }
        finally { _dropRoutines.Remove(routine); }
    }
}
