namespace Qel.Vo;

/// <summary>For whoever dresses a place by hand: what lies under it snaps to the cells of the field.</summary>
public sealed class BiomeGridAligner : PlaygroundParallelogram
{
    public BiomeGridAligner() => _gridInfo = GridInfo.Isometric;

    /// <summary>Each piece goes to the middle of the cell that it lies on.</summary>
    public void AlignWithGreed()
    {
        foreach (var piece in Object.Children) piece.WorldPosition = CellToWorld(WorldToCell(piece.WorldPosition)) with { Z = piece.WorldPosition.Z };
    }
}
