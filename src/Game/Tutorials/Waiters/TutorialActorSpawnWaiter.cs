namespace Qel.Vo;

/// <summary>Waits until a thing or bird of a type appears, in whatever way.</summary>
public sealed class TutorialActorSpawnWaiter(Enum type) : TutorialWaiterBase
{
    public override TutorialWaiter Process(TutorialController controller)
    {
        Observe<ActorSpawnEvent>(e => type.Equals(e.Actor.Data?.CurType));
        return base.Process(controller);
    }
}
