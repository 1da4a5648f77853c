namespace Qel.Vo;

/// <summary>Joins bubbles that hold the same.</summary>
public static class DynamicBubbleMergeController
{
    public static void MergeDuplicates(MapData map) { }
}
