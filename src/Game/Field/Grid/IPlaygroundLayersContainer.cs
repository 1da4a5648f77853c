namespace Qel.Vo;

public interface IPlaygroundLayersContainer
{
    GroundLayer GroundLayer { get; }

    ActorsLayer ActorsLayer { get; }
}
