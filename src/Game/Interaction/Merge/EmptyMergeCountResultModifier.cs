namespace Qel.Vo;

/// <summary>Most merges give what their number says.</summary>
public sealed class EmptyMergeCountResultModifier : MergeCountResultModifier
{
    public override (int Evolved, int Kept) ModifyResutCount((int Evolved, int Kept) count) => count;
}
