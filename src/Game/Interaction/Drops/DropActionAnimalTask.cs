namespace Qel.Vo;

/// <summary>Lets a bird begin the work over which it is let go. The work is marked while the bird is held there.</summary>
public abstract class DropActionAnimalTask : DropAction
{
    Actor? _marked;

    public ActorAnimal CurActor { get; private set; } = null!;

    /// <summary>The container of behaviours that carries out the work.</summary>
    protected abstract Type Sequence { get; }

    public override IEnumerator<Wait> Launch(IPlaygroundLayersContainer core, DragAndDropProcess dropProcess)
    {
        Clear();
        if (!CurActor.IsAlive()) yield break;
        SetTarget();
        CurActor.AI.Switcher.SwitchToSequence(Sequence, true);
    }

    public override bool IsContainActor(Actor actor) => CurActor.IsAlive() && CurActor == actor;

    public override void Clear()
    {
        if (_marked.IsAlive()) SelectionController?.RemoveActorSelection(_marked);
    }

    protected abstract void SetTarget();

    protected ActorSelectionContainer? Mark(ActorAnimal animal, Actor? target, string label)
    {
        (CurActor, _marked) = (animal, target);
        var selection = target == null ? null : Mark(target, ActorSelectionStorage.PossibeCollectVisualState);
        selection?.SetPossibleCollect(label);
        return selection;
    }
}
