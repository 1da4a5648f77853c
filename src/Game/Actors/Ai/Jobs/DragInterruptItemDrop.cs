namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>For a bird that was stopped on its way: lets go at once, and nobody waits for it.</summary>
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
