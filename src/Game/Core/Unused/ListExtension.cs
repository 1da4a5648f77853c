namespace Qel.Vo;

public static class ListExtension
{
    /// <summary>0 for an empty sequence.</summary>
    public static int GetMedian(this IEnumerable<int> integers)
    {
        int[] sorted = [.. integers.Order()];
        var middle = sorted.Length / 2;
        if (sorted.Length == 0) return 0;
        return sorted.Length % 2 == 1 ? sorted[middle] : (int)(((long)sorted[middle - 1] + sorted[middle]) / 2);
    }
}
