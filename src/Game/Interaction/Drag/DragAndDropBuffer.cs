namespace Qel.Vo;

/// <summary>All drags and drops that are under way.</summary>
public static class DragAndDropBuffer
{
    const LogCategory.Category Category = LogCategory.Category.DragAndDropBuffer;

    static readonly List<DragAndDropProcess> _dropProcesses = [];
    static readonly HashSet<IEnumerator<Wait>> _dropRoutines = [];

    /// <summary>Running drops. While there are any, the field cannot be saved.</summary>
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

    /// <summary>Called when a new place is entered, so that no drag of the last place goes on.</summary>
    public static void Clear()
    {
        LogCategory.Info("Clear", Category);
        foreach (var process in _dropProcesses) EventObserversDisposer.ClearEventObservers(process);
        _dropProcesses.Clear();
        _dropRoutines.Clear();
    }

    /// <summary>Whether the given process, or any process if none is given, plans an action with this actor.</summary>
    public static bool IsActorInActions(Actor? actor, DragAndDropProcess? dropProcess = null)
    {
        if (actor == null) return false;
        foreach (var process in _dropProcesses)
            if ((dropProcess == null || process == dropProcess) && process.HaveActionWith(actor)) return true;
        return false;
    }

    /// <summary>Whether a drop without this actor is planned or under way.</summary>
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

    /// <summary>Counts the routine in DropRoutinesCount until it ends, also when it ends by an error or with its place.</summary>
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
