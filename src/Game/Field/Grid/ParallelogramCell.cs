namespace Qel.Vo;

public sealed record ParallelogramCell(Vector3 WorldPos, IReadOnlyList<Vector2> Bounds, Cell CellPos) : IPlaygroundCell;
