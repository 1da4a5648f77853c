namespace Qel.Vo;

/// <summary>A component that gets its actor when the actor's data is set.</summary>
public interface IActorComponentInitable
{
    void InitActor(Actor actor);
}
