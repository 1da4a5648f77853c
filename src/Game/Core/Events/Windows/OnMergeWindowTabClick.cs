namespace Qel.Vo.Events;

public sealed class OnMergeWindowTabClick(int id) : EventBase
{
    public int ID { get; } = id;
}
