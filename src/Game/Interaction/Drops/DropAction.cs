namespace Qel.Vo;

/// <summary>One thing that happens where something is let go. It is shown while it is only planned.</summary>
public abstract class DropAction
{
    [Inject] protected ActorSelectionController? SelectionController { get; set; }
    [Inject] protected IPlaygroundLayersContainer PlaygroundLayersContainer { get; set; } = null!;
    [Inject] protected TutorialManager? _tutorialManager;

    /// <summary>False once something that it needs is gone.</summary>
    public virtual bool IsValid => true;

    /// <summary>On all actions of a drop, before the first is launched.</summary>
    public virtual void PreLaunch() { }

    public abstract IEnumerator<Wait> Launch(IPlaygroundLayersContainer core, DragAndDropProcess dropProcess);

    public abstract bool IsContainActor(Actor actor);

    /// <summary>Takes back what it shows.</summary>
    public virtual void Clear() { }
}
