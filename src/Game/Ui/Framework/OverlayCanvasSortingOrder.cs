namespace Qel.Vo.UI;

/// <summary>A canvas of the screen that knows its place among the others.</summary>
public sealed class OverlayCanvasSortingOrder : Canvas
{
    readonly SortOrderGroup currentSortGroup;
    readonly int offset;

    public OverlayCanvasSortingOrder(SortOrderGroup group, int offset = 0)
    {
        (currentSortGroup, this.offset) = (group, offset);
        UpdateSorting();
    }

    public void UpdateSorting() => Order = (int)currentSortGroup + offset;
}
