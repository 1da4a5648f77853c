namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Drops the item at once, for a bird that was stopped on its way.</summary>
public sealed class DragInterruptItemDrop(ActorAnimal animal, float dropSpeed, string actionId) : ItemDrop(animal, dropSpeed, actionId)
{
    public override NodeStates Visit()
    {
        Throw();
        return NodeStates.SUCCESS;
    }

    protected override void OnCompleted()
    {
        base.OnCompleted();
        Reset(true);
    }
}
