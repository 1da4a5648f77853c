namespace Qel.Vo;

/// <summary>Plans what happens where an actor is let go, and carries it out.</summary>
public abstract class DragAndDropProcess
{
    bool _isDropping;

    protected DragAndDropProcess()
    {
        Instance = this;
        DragAndDropBuffer.AddProcess(this);
    }

    /// <summary>The process created last.</summary>
    public static DragAndDropProcess? Instance { get; private set; }

    [Inject] public IPlaygroundLayersContainer Core { get; internal set; } = null!;
    [Inject] public ICellConverter CellConverter { get; internal set; } = null!;
    [Inject] public MergeController MergeController { get; internal set; } = null!;
    [Inject] public DropActionFactory DropActionFactory { get; internal set; } = null!;
    [Inject] public ActorSelectionController SelectionController { get; internal set; } = null!;

    public ActorsLayer ActorsLayer => Core.ActorsLayer;
    public GroundLayer GroundLayer => Core.GroundLayer;

    /// <summary>Actions that a drop at the current place would launch.</summary>
    public List<DropAction> PotentialActions { get; } = [];

    public bool IsCurDropPlaceValid { get; private set; } = true;

    /// <summary>The held actor; null once it was let go.</summary>
    public Actor? CurActor { get; private set; }

    /// <summary>The cell for which the plan was made.</summary>
    public Cell LastTile { get; protected set; }

    public void Configurate(Actor actor) => CurActor = actor;

    public void AddPotentialAction(DropAction dropAction) => PotentialActions.Add(dropAction);

    /// <summary>Carries out the plan. False when there is none and the actor has to return to where it came from.</summary>
    public virtual bool Drop()
    {
        if (PotentialActions.Count == 0)
        {
            Release();
            return false;
        }
        _isDropping = true;
        CurActor = null;
        DragAndDropBuffer.StartNewDropRoutine(Resolve());
        return true;
    }

    /// <summary>Ends the drag without a drop, and cancels the plan. A drop that has begun goes on.</summary>
    public virtual void Release()
    {
        CurActor = null;
        if (_isDropping) return;
        ClearActions();
        DragAndDropBuffer.RemoveProcess(this);
    }

    /// <summary>Makes the plan anew for the current cell.</summary>
    public virtual void Calculate() => ClearActions();

    /// <summary>Cancels all planned actions and removes their marks.</summary>
    public void ClearActions()
    {
        var actions = PotentialActions.ToArray();
        PotentialActions.Clear();
        foreach (var action in actions) Try(action.Clear);
    }

    /// <summary>Sets whether the actor can be let go here. If not, the plan is cleared.</summary>
    public void SetTileDropPossible(bool isPossible)
    {
        if (!isPossible) ClearActions();
        IsCurDropPlaceValid = isPossible;
    }

    public bool TryMegreActor()
    {
        var merges = MergeController.TryMerge(CurActor!, LastTile);
        PotentialActions.AddRange(merges);
        LogCategory.Info(merges.Count > 0 ? "Merge planned" : "Nothing to merge", LogCategory.Category.InputProcess);
        return merges.Count > 0;
    }

    /// <summary>Plans anew when the field has changed during the drag. A thing that is pressed but not yet dragged has no plan.</summary>
    public void ForceUpdatePotentialActions()
    {
        if (CurActor.IsAlive() && CurActor is not ActorStatic { IsDragged: false }) Calculate();
    }

    public bool HaveActionByType<T>() => PotentialActions.Exists(action => action is T);

    internal bool HaveActionWith(Actor actor)
    {
        foreach (var action in PotentialActions) if (action.IsContainActor(actor)) return true;
        return false;
    }

    protected abstract IEnumerator<Wait> DropResolver();

    protected T Plan<T>(T action) where T : DropAction
    {
        AddPotentialAction(action);
        return action;
    }

    /// <summary>Runs one step and logs its errors, so that the other steps still run.</summary>
    protected static void Try(Action step)
    {
        try { step(); }
        catch (Exception e) { Log.Error(e); }
    }

    IEnumerator<Wait> Resolve()
    {
        try { yield return Wait.For(DropResolver()); }
        finally
        {
            ClearActions();
            DragAndDropBuffer.RemoveProcess(this);
        }
    }
}
