/*
 * Loads the drop rows of an id as pairs of chance and actor, for derived modifiers to apply to the
 * result list.
 */
namespace Qel.Vo;

/// <summary>Changes which things the merges of some types give.</summary>
public abstract class MergeResultTypeModifier
{
    protected List<ResultTypeModifierInfo> _resultModifiers = [];
    protected List<Enum> additionalMergeResult = [];

    public abstract bool CanModify(ActorStaticType type);

    public virtual void ModifyMergeResult(int mergeDropId, List<Enum> mergeResult)
    {
        // Starts afresh on each call, since the factory shares its modifiers between merges.
        additionalMergeResult = [];
        _resultModifiers = DropConfigStorage.Instance.GetDropsById(mergeDropId).ConvertAll(drop => new ResultTypeModifierInfo(drop.Percents, drop.StaticDrop));
    }
}
