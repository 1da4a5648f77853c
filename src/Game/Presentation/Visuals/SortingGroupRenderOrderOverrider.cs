namespace Qel.Vo;

/// <summary>Applies the order to a sorting group.</summary>
public sealed class SortingGroupRenderOrderOverrider : RenderOrderOverriderBase
{
    internal SortingGroup _sortingGroup = null!;

    public override void ApplyNewOrder(int order) => _sortingGroup.Order = order;
}
