public sealed class OnMergeDeadTile(int id) : EventBase
{
    public int ID { get; } = id;
}
