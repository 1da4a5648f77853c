namespace Qel.Vo;

public interface IPlaygroundCell
{
    Vector3 WorldPos { get; }

    Cell CellPos { get; }

    /// <summary>Its outline in the world.</summary>
    IReadOnlyList<Vector2> Bounds { get; }
}
