namespace Qel.Vo.AI.AnimalBehaviour;

public sealed partial class AnimalAI : Component
{
    public ActorAnimal Actor { get; private set; } = null!;
}
