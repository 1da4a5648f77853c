namespace Qel.Vo;

public sealed class ActorConstructionStorageData(int mergeChainId) : ActorStorageData
{
    public int MergeChainID { get; } = mergeChainId;
}
