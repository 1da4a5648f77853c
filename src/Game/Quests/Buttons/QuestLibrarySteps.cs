namespace Qel.Vo;

/// <summary>Shows the merge chain of a thing. Hides what lies more than one step beyond the player's progress, but never the steps up to the target.</summary>
public sealed class QuestLibrarySteps : Component
{
    readonly UIListPool<QuestLibraryItem> _itemsPool;

    internal QuestLibrarySteps()
    {
        var steps = Row(8, []);
        _itemsPool = new(() => new QuestLibraryItem(), steps);
        Build(Layers([List = Scroll(steps).Fill()]));
    }

    internal Scroll List { get; }
    internal IEnumerable<QuestLibraryItem> Items => _itemsPool.ActiveElements();

    /// <summary>Shows the chain of the target. A press on a thing that the player has had calls onClick.</summary>
    internal void Show(Enum target, Action<Enum, SceneObject>? onClick)
    {
        foreach (var (i, type) in StepsTo(target).Index()) _itemsPool.GetNext().Init(i, type, type.Equals(target), onClick);
        _itemsPool.DeactNonActive();
        var seen = Items.Index().Max(step => step.Item.IsKnown ? step.Index + 2 : step.Item.IsTarget ? step.Index + 1 : 0);
        foreach (var (i, item) in Items.Index()) item.SetQuestionMark(i >= seen);
    }

    // Things that have no merge chain are harvested from a plant.
    static IEnumerable<Enum> StepsTo(Enum target)
    {
        var row = ActorConfigStorage.Instance.GetActorConfig(target)!;
        if (row.Merge_chain_id != 0) return ActorConfigStorage.Instance.AllActorsConfigs.Where(step => step.Merge_chain_id == row.Merge_chain_id).OrderBy(step => step.Level).Select(step => step.ObjectTypeGeneric!);
        return DropConfigStorage.Instance.GetDropByType(target, GlobalEnums.EventType.harvest) is { ObjectIdAsStatic: var plant } ? [plant, target] : [target];
    }
}
