using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>Finds the modifiers for types whose merges give more or other things than their row of the table says.</summary>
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
            // The modifiers are shared by all merges, so the count of an earlier merge has to be overwritten.
            if (modifier is MergeResultWithEmptyModifier empty) empty.additonalMergeCount = currentResults.Contains(Empty) ? mergeEvolveCount : 0;
            modifier.ModifyMergeResult(mergeDropId, currentResults);
        }
    }

    /// <summary>Draws whether a merge also gives a big bubble. Only the camp and trips have big bubbles.</summary>
    public static bool IsNeedToCreateBigBubble(ActorStaticType resultItem) =>
        resultItem != 0 && GameLevelManager.IsCampOrInGameActivity()
        && ActorConfigStorage.Instance.GetStaticObject(resultItem)?.Params.GetParam("big_bubble") is { IntValue: var percent }
        && Chance.Whole(0, 100) < percent;
}
