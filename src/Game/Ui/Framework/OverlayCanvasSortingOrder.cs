namespace Qel.Vo.UI;

/// <summary>A canvas with a fixed place in the drawing order of the screen.</summary>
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
