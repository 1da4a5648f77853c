namespace Qel.Vo;

/// <summary>How many things of one type a merge of the whole field would give, and from which types.</summary>
public sealed class AutoMergeActorInfo
{
    public int Count { get; internal set; }
    public Dictionary<ActorStaticType, int> ActorsParent { get; } = [];
}
