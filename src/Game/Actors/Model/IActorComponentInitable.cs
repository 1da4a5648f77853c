namespace Qel.Vo;

/// <summary>Learns its actor when that gets its record.</summary>
public interface IActorComponentInitable
{
    void InitActor(Actor actor);
}
