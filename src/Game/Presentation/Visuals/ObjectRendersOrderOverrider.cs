namespace Qel.Vo;

public class ObjectRendersOrderOverrider : Component
{
    const int START_RENDER_ORDER = 0, LINE_ORDER_BUFFER = 10;

    /// <summary>Rows nearer to the viewer cover those behind.</summary>
    public static int GetRenderOrderByTilePosition(Cell cell) => START_RENDER_ORDER - LINE_ORDER_BUFFER * cell.Y;
}
