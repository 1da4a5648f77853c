namespace Qel.Vo;

/// <summary>One piece of what a kind of actor does.</summary>
public abstract class ActorComponent : Component, IActorComponentInitable
{
    public Actor Target { get; private set; } = null!;
    public ActorStatic? TargetStatic => Target as ActorStatic;

    public virtual void InitActor(Actor actor) => Target = actor;
}
