namespace Qel.Vo;

/// <summary>One thing that happens where something is let go. It is shown while it is only planned.</summary>
public abstract class DropAction
{
    [Inject] protected ActorSelectionController? SelectionController { get; set; }
    [Inject] protected IPlaygroundLayersContainer PlaygroundLayersContainer { get; set; } = null!;

    /// <summary>False once something that it needs is gone.</summary>
    public virtual bool IsValid => true;

    /// <summary>On all actions of a drop, before the first is launched.</summary>
    public virtual void PreLaunch() { }

    public abstract IEnumerator<Wait> Launch(IPlaygroundLayersContainer core, DragAndDropProcess dropProcess);

    public abstract bool IsContainActor(Actor actor);

    /// <summary>Takes back what it shows.</summary>
    public virtual void Clear() { }

    /// <summary>Frames what it is about. None where there is a frame already.</summary>
    protected ActorSelectionContainer? Mark(Actor actor, SelectionVisualState look)
    {
        if (SelectionController == null || !SelectionController.TryAddNewActorSelection(actor, out var selection)) return null;
        selection.SetVisualState(look);
        return selection;
    }
}
