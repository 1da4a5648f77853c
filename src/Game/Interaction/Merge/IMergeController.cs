namespace Qel.Vo;

/// <summary>Finds what merges, for one kind of actor.</summary>
public interface IMergeController
{
    /// <summary>With all that derives from it.</summary>
    Type GetMergeType();

    List<DropAction> TryMerge(Actor? dragged, Cell cell);
}
