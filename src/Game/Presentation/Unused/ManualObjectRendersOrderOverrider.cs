namespace Qel.Vo;

/// <summary>Sorts an object by a cell that its owner passes in.</summary>
public sealed class ManualObjectRendersOrderOverrider : ObjectRendersOrderOverrider
{
    public void UpdateRenderOrder(Cell cell) => SetRenderOrder(GetRenderOrderByTilePosition(cell));
}
