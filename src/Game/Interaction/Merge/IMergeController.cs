namespace Qel.Vo;

/// <summary>Finds possible merges for one class of actors.</summary>
public interface IMergeController
{
    /// <summary>The class of actors, including classes derived from it.</summary>
    Type GetMergeType();

    List<DropAction> TryMerge(Actor? dragged, Cell cell);
}
