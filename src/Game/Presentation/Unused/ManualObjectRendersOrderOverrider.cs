namespace Qel.Vo;

/// <summary>For what is told its cell when it is placed.</summary>
public sealed class ManualObjectRendersOrderOverrider : ObjectRendersOrderOverrider
{
    public void UpdateRenderOrder(Cell cell) => SetRenderOrder(GetRenderOrderByTilePosition(cell));
}
