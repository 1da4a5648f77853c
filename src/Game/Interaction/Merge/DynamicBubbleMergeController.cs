namespace Qel.Vo;

/// <summary>Joins bubbles with equal content before a map is shown.</summary>
public static class DynamicBubbleMergeController
{
    public static void MergeDuplicates(MapData mapData)
    {
        ArgumentNullException.ThrowIfNull(mapData);
        List<DynamicBubbleItemData> bubbles = [.. mapData.DynamicObjects.OfType<DynamicBubbleItemData>().Where(IsPlain)];
        foreach (var bubble in bubbles) bubble.Actors.RemoveAll(item => item == null);
        var empty = bubbles.RemoveAll(bubble => bubble.Actors.Count == 0 && mapData.DynamicObjects.Remove(bubble));
        Log.Info($"[DynamicBubbleValidation] Total empty bubbles: {empty}");

        // The last bubble with each content takes in the others. Water that pours out when its bubble bursts stays apart from water that birds have fetched.
        bubbles.Reverse();
        foreach (var alike in bubbles.Where(HoldsOneKind).GroupBy(bubble => (bubble.Actors[0].CurType, bubble.UseSpawnListOnTap)).Where(alike => alike.Skip(1).Any()).ToList())
        {
            Log.Info($"[DynamicBubbleValidation] Merge bubbles of: {alike.Key.CurType} count = {alike.Count()}");
            foreach (var bubble in alike.Skip(1))
            {
                alike.First().Actors.AddRange(bubble.Actors);
                mapData.DynamicObjects.Remove(bubble);
            }
        }
    }

    // Leaves out bubbles that cost something, and bubbles with resources that did not fit into the purse.
    static bool IsPlain(DynamicBubbleItemData bubble) =>
        bubble.GetType() == typeof(DynamicBubbleItemData) && !bubble.Actors.Exists(item => item is StaticExtraResourceItemData);

    static bool HoldsOneKind(DynamicBubbleItemData bubble) => bubble.Actors.TrueForAll(item => Equals(item.CurType, bubble.Actors[0].CurType));
}
