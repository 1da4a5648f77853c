public sealed class OnMergeResourceAdded : EventBase
{
    public int ID { get; set; }
}
