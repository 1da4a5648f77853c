/*
 * Holds one tile layer's offset and order values, looked up by Level.
 */
namespace Qel.Vo.Data;

[Serializable]
public sealed class TileLevelConfig
{
    public GlobalEnums.TileLevel Level;
    public Vector3 Offset;
    public int TileOrder;
    public int BorderOrder;
}
