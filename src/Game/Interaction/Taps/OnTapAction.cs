namespace Qel.Vo;

/// <summary>What happens when an actor is tapped.</summary>
public abstract partial class OnTapAction : Component, IActorComponentInitable
{
    public Actor CurActor { get; private set; } = null!;
    public virtual bool HaveTapAction => true;
    public virtual bool IsSelectionReset => false;

    /// <summary>False keeps the actor's further actions from running.</summary>
    public abstract bool Launch();

    public virtual void InitActor(Actor actor)
    {
        CurActor = actor;
        actor.RegisterTapAction(this);
    }
}
