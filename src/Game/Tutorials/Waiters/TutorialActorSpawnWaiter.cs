namespace Qel.Vo;

/// <summary>Waits until this many things or birds of a type have appeared, in whatever way.</summary>
public sealed class TutorialActorSpawnWaiter(Enum type, int neededCount) : TutorialWaiterBase
{
    public override TutorialWaiter Process(TutorialController controller)
    {
        var left = neededCount;
        Observe<ActorSpawnEvent>(e => type.Equals(e.Actor.Data?.CurType) && --left == 0);
        return base.Process(controller);
    }
}
