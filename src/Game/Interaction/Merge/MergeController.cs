namespace Qel.Vo;

/// <summary>Finds the merges that would happen if an actor were let go on a cell.</summary>
public sealed class MergeController : Component
{
    internal MergeEffect? _mergeEffect = new();
    List<IMergeController>? _mergeControllers;

    public MergeController()
    {
        if (_mergeEffect != null) Object.Add(_mergeEffect);
    }

    [Inject] public IPlaygroundLayersContainer Core { get; internal set; } = null!;
    [Inject] public DropActionFactory DropActionFactory { get; internal set; } = null!;
    [Inject] internal AnimalFieldLimitManager? _limitManager;

    public IReadOnlyList<IMergeController> MergeControllers => _mergeControllers ??=
    [
        new MergeDynamicController(Core, DropActionFactory, _limitManager),
        new MergeStaticController(Core, DropActionFactory),
    ];

    public List<DropAction> TryMerge(Actor actor, Cell cell) => TryMerge(actor, actor.GetType(), cell);

    /// <summary>Finds the next merge of a chain: merges the thing that already stands on the cell.</summary>
    public List<DropAction> TryMergeAtTile(Cell cell) => TryMerge(null, typeof(ActorStatic), cell);

    public void MergeEffect(Vector3 worldPosition, Enum objectType, int countObjectsInMerge) => _mergeEffect?.EffectAt(worldPosition, objectType, countObjectsInMerge);

    List<DropAction> TryMerge(Actor? actor, Type kind, Cell cell)
    {
        foreach (var controller in MergeControllers) if (controller.GetMergeType().IsAssignableFrom(kind)) return controller.TryMerge(actor, cell);
        return [];
    }
}
