namespace Qel.Vo.UI;

public sealed class BirdhouseWindowArgs(ActorBirdhouse birdhouse) : IWindowArgs
{
    public ActorBirdhouse Birdhouse { get; } = birdhouse;
}
