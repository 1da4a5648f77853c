namespace Qel.Vo;

public abstract class BasicMergeController(IPlaygroundLayersContainer core, DropActionFactory dropActionFactory) : IMergeController
{
    public IPlaygroundLayersContainer Core { get; } = core;
    public DropActionFactory DropActionFactory { get; } = dropActionFactory;

    /// <summary>Three things give one and five give two. Evolved counts the results, Kept the things that are left over unchanged.</summary>
    public static (int Evolved, int Kept) CalculateResults(int itemToMergeCount) => itemToMergeCount switch
    {
        < 3 => (0, 0),
        < 5 => (1, itemToMergeCount - 3),
        _ => (itemToMergeCount / 5 * 2 + (itemToMergeCount % 5 > 2 ? 1 : 0), itemToMergeCount % 5 == 2 ? 1 : 0),
    };

    public abstract Type GetMergeType();

    public abstract List<DropAction> TryMerge(Actor? dragged, Cell cell);
}
