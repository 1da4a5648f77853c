using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>Replaces the empty results of a snack merge by random things from the drop list.</summary>
public sealed class MergeResultWithEmptyModifier : MergeResultTypeModifier
{
    internal int additonalMergeCount;

    public override bool CanModify(ActorStaticType type) => type is BBQ_hot_dog or BBQ_hamburger or BBQ_steak;

    public override void ModifyMergeResult(int mergeDropId, List<Enum> mergeResult)
    {
        additionalMergeResult = [];
        for (var i = 0; i < additonalMergeCount; i++) additionalMergeResult.Add(Chance.Of(DropConfigStorage.Instance.GetAllDropWithEachChance(mergeDropId)));
        mergeResult.RemoveAll(result => result is Empty);
        mergeResult.AddRange(additionalMergeResult);
    }
}
