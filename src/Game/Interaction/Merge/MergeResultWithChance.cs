/*
 * Compares one roll with the chance of each loaded drop row and appends the actors of all matching
 * rows to the merge results.
 */
using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>Adds extra results by chance. One roll decides about all of them.</summary>
public sealed class MergeResultWithChance : MergeResultTypeModifier
{
    /// <summary>
    /// The parameter check applies to the whole list of types, not just the last.
    /// </summary>
    public override bool CanModify(ActorStaticType type) =>
        type is (>= Hill_6 and <= Hill_10) or ATL_Log_1 or ATL_Log_2 or (>= ATL_Mushrooms_1 and <= ATL_Mushrooms_8) or ATL_Mushrooms_9 or ATL_Mushrooms_10
        && ActorConfigStorage.Instance.GetStaticObject(type)?.Params.GetParam("merge_modifier") != null;

    public override void ModifyMergeResult(int mergeDropId, List<Enum> mergeResult)
    {
        base.ModifyMergeResult(mergeDropId, mergeResult);
        var roll = Chance.Whole(0, 100);
        // With chances 20, 30 and 50, a roll of 30 adds the second and third.
        foreach (var info in _resultModifiers) if (roll <= info.chance) additionalMergeResult.Add(info.additionalMergeActor);
        mergeResult.AddRange(additionalMergeResult);
    }
}
