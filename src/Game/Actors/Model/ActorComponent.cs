namespace Qel.Vo;

/// <summary>Base of components that add a behaviour to an actor.</summary>
public abstract class ActorComponent : Component, IActorComponentInitable
{
    public Actor Target { get; private set; } = null!;
    public ActorStatic? TargetStatic => Target as ActorStatic;

    public virtual void InitActor(Actor actor) => Target = actor;
}
