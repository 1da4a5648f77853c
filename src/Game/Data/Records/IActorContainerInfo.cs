namespace Qel.Vo;

public interface IActorContainerInfo
{
    string Name { get; }

    string Description { get; }
}
