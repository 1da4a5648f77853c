namespace Qel.Vo;

/// <summary>Snaps its children to the cells of the field. A tool for scenery that is placed by hand.</summary>
public sealed class BiomeGridAligner : PlaygroundParallelogram
{
    public BiomeGridAligner() => _gridInfo = GridInfo.Isometric;

    /// <summary>Moves each child to the centre of the cell below it.</summary>
    public void AlignWithGreed()
    {
        foreach (var piece in Object.Children) piece.WorldPosition = CellToWorld(WorldToCell(piece.WorldPosition)) with { Z = piece.WorldPosition.Z };
    }
}
