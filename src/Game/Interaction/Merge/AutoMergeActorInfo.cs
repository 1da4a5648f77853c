namespace Qel.Vo;

/// <summary>So many of one type can be had, for these things of the field.</summary>
public sealed class AutoMergeActorInfo
{
    public int Count { get; internal set; }
    public Dictionary<ActorStaticType, int> ActorsParent { get; } = [];
}
