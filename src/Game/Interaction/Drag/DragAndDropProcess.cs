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

    /// <summary>The newest.</summary>
    public static DragAndDropProcess? Instance { get; private set; }

    [Inject] public IPlaygroundLayersContainer Core { get; internal set; } = null!;
    [Inject] public ICellConverter CellConverter { get; internal set; } = null!;
    [Inject] public MergeController MergeController { get; internal set; } = null!;
    [Inject] public DropActionFactory DropActionFactory { get; internal set; } = null!;
    [Inject] public ActorSelectionController SelectionController { get; internal set; } = null!;

    public ActorsLayer ActorsLayer => Core.ActorsLayer;
    public GroundLayer GroundLayer => Core.GroundLayer;

    /// <summary>What would happen here and now.</summary>
    public List<DropAction> PotentialActions { get; } = [];

    /// <summary>Whether it can be let go here.</summary>
    public bool IsCurDropPlaceValid { get; private set; } = true;

    /// <summary>What is held; nothing once it was let go.</summary>
    public Actor? CurActor { get; private set; }

    /// <summary>For which the plan was made.</summary>
    public Cell LastTile { get; protected set; }

    public void Configurate(Actor actor) => CurActor = actor;

    public void AddPotentialAction(DropAction dropAction) => PotentialActions.Add(dropAction);

    /// <summary>Carries out the plan. False when there is none, and what was held belongs where it came from.</summary>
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

    /// <summary>Nothing will come of it. A drop that has begun goes on.</summary>
    public virtual void Release()
    {
        CurActor = null;
        if (!_isDropping) DragAndDropBuffer.RemoveProcess(this);
    }

    /// <summary>Makes the plan anew.</summary>
    public virtual void Calculate() => ClearActions();

    /// <summary>Takes back all that is planned and shown.</summary>
    public void ClearActions()
    {
        var actions = PotentialActions.ToArray();
        PotentialActions.Clear();
        foreach (var action in actions) Try(action.Clear);
    }

    /// <summary>A place where it cannot be let go has no plan.</summary>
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

    /// <summary>Something planned with has changed under the hand.</summary>
    public void ForceUpdatePotentialActions(Actor actorToCheck)
    {
        if (HaveActionWith(actorToCheck)) ForceUpdatePotentialActions();
    }

    /// <summary>The field has changed under the hand. What was only pressed has no plan yet.</summary>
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

    /// <summary>What goes wrong in one of them does not keep the others from ending.</summary>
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
