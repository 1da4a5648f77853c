namespace Qel.Vo;

/// <summary>One action of a drop. While the drop is only planned, the action marks what it would do.</summary>
public abstract class DropAction
{
    [Inject] protected ActorSelectionController? SelectionController { get; set; }
    [Inject] protected IPlaygroundLayersContainer PlaygroundLayersContainer { get; set; } = null!;

    /// <summary>False once an actor that the action needs is gone.</summary>
    public virtual bool IsValid => true;

    /// <summary>Called on all actions of a drop before the first one is launched.</summary>
    public virtual void PreLaunch() { }

    public abstract IEnumerator<Wait> Launch(IPlaygroundLayersContainer core, DragAndDropProcess dropProcess);

    public abstract bool IsContainActor(Actor actor);

    /// <summary>Removes the marks of the plan.</summary>
    public virtual void Clear() { }

    /// <summary>Puts a frame round an actor of the action. Null when the actor already has a frame.</summary>
    protected ActorSelectionContainer? Mark(Actor actor, SelectionVisualState look)
    {
        if (SelectionController == null || !SelectionController.TryAddNewActorSelection(actor, out var selection)) return null;
        selection.SetVisualState(look);
        return selection;
    }
}
