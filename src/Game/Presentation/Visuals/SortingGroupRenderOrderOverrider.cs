namespace Qel.Vo;

/// <summary>For everything that is sorted as one.</summary>
public sealed class SortingGroupRenderOrderOverrider : RenderOrderOverriderBase
{
    internal SortingGroup _sortingGroup = null!;

    public override void ApplyNewOrder(int order) => _sortingGroup.Order = order;
}
