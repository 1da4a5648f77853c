namespace Qel.Vo.Events;

public sealed class OnLevelLoaded(int id) : EventBase
{
    public int ID { get; } = id;
}
