using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>Knows which kinds give more, or something else, than their row of the table says.</summary>
public static class MergeResultModifierFactory
{
    static readonly MergeResultTypeModifier[] mergeResultTypeModifiers = [new MergeResultWithChance(), new MergeResultWithEmptyModifier()];

    public static MergeCountResultModifier CreateCountModifier(Enum objectType) => objectType switch
    {
        Fluff_1 or MAD_Fluff_1 => new FluffMergeCountResultModifier(),
        Bone_1 or MAD_grass_1 => new BoneMergeCountResultModifier(),
        _ => new EmptyMergeCountResultModifier(),
    };

    public static void ModifyStatic(ActorStaticType currentType, List<Enum> currentResults, int mergeEvolveCount)
    {
        foreach (var modifier in mergeResultTypeModifiers)
        {
            if (!modifier.CanModify(currentType)) continue;
            int mergeDropId = ActorConfigStorage.Instance.GetStaticObject(currentType)!.Params.GetParam("merge_modifier");
            // The modifiers serve all merges: what an earlier one has left there must not count.
            if (modifier is MergeResultWithEmptyModifier empty) empty.additonalMergeCount = currentResults.Contains(Empty) ? mergeEvolveCount : 0;
            modifier.ModifyMergeResult(mergeDropId, currentResults);
        }
    }

    /// <summary>At home and on trips some merges bring a big bubble.</summary>
    public static bool IsNeedToCreateBigBubble(ActorStaticType resultItem) =>
        resultItem != 0 && GameLevelManager.IsCampOrInGameActivity()
        && ActorConfigStorage.Instance.GetStaticObject(resultItem)?.Params.GetParam("big_bubble") is { IntValue: var percent }
        && Chance.Whole(0, 100) < percent;
}
