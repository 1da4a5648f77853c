namespace Qel.Vo;

// Finds the results of a merge. They are drawn before the merge is offered, so that only merges are offered whose results can all be made.
public sealed partial class DropActionMergeStatic
{
    /// <summary>False when a result has no template: the merge would use things up and give nothing.</summary>
    public bool CanBeMade => Resources[0] is ActorStaticPortal || MergeResults.Count > 0 && MergeResults.TrueForAll(type => ActorsStorage.Instance.GetStorageData(type)?.IngameTemplate != null);

    public void AddResourcesWithResult(IReadOnlyList<ActorStatic> actorsToMerge)
    {
        Resources.AddRange(actorsToMerge);
        var merged = actorsToMerge[0].StaticData!.ObjectType;
        var (evolved, kept) = MergeResultModifierFactory.CreateCountModifier(merged).ModifyResutCount(BasicMergeController.CalculateResults(actorsToMerge.Count));
        if (FindEvolve(merged) is { } next) AddResult(next, evolved);
        MergeResultModifierFactory.ModifyStatic(merged, MergeResults, evolved);
        if (MergeResults is [ActorStaticType first, ..] && MergeResultModifierFactory.IsNeedToCreateBigBubble(first)) AddResult(ActorDynamicType.Big_bubble, 1);
        if (actorsToMerge[0] is ActorStaticPortal) MergeResults.Clear();
        AddResult(merged, kept);
        foreach (var actor in actorsToMerge) Mark(actor, ActorSelectionStorage.ActiveVisualState);
    }

    public void AddResult(Enum type, int count) => MergeResults.AddRange(Enumerable.Repeat(type, count));

    // A random result comes from the merged type's own drop list; without a list there is no result.
    static Enum? FindEvolve(ActorStaticType merged)
    {
        var row = ActorConfigStorage.Instance.GetStaticObject(merged)!;
        if (row.Evolve is not (ActorStaticType.Random or ActorDynamicType.Random)) return row.Evolve;
        var drops = DropConfigStorage.Instance.GetDropsById(row.Drop_ID);
        if (drops.Count == 0) return null;
        var drop = Chance.Of(drops);
        return row.Evolve is ActorDynamicType ? drop.DynamicDrop : drop.StaticDrop;
    }
}
