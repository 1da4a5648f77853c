namespace Qel.Vo;

/// <summary>Removes its actor at the time that is stored in the actor's data.</summary>
public sealed class SelfDestroyingActor : ActorComponent
{
    public IActorSelfdestruct? SelfdestructData => Target.Data as IActorSelfdestruct;

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        this.On<TimeTickEvent>(OnSecondTick);
    }

    public void OnSecondTick(TimeTickEvent e)
    {
        if (SelfdestructData is { } end && TimeController.Timestamp >= end.DestroyTime) Target.ActorsLayer.DestroyActor(Target, 0);
    }
}
