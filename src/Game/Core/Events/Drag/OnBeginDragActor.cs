namespace Qel.Vo.Events.Game;

public sealed class OnBeginDragActor(Actor targetActor) : EventBase
{
    public Actor TargetActor { get; } = targetActor;
}
