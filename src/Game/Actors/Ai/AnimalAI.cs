namespace Qel.Vo.AI.AnimalBehaviour;

public sealed partial class AnimalAI : Component
{
    public ActorAnimal Actor { get; private set; } = null!;
    public BehaviourSwitcher Switcher { get; private set; } = new();

    /// <summary>Puts down what it carries.</summary>
    public void DropDraggedItems() { }
}
