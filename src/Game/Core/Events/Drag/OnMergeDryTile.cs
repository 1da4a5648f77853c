public sealed class OnMergeDryTile(int id) : EventBase
{
    public int ID { get; } = id;
}
