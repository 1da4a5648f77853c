namespace Qel.Vo;

public interface IPlaygroundCell
{
    Vector3 WorldPos { get; }

    Cell CellPos { get; }

    /// <summary>The corners of the cell in the world.</summary>
    IReadOnlyList<Vector2> Bounds { get; }
}
