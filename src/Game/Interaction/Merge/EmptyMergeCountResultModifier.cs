namespace Qel.Vo;

/// <summary>Leaves the number of results as it is.</summary>
public sealed class EmptyMergeCountResultModifier : MergeCountResultModifier
{
    public override (int Evolved, int Kept) ModifyResutCount((int Evolved, int Kept) count) => count;
}
