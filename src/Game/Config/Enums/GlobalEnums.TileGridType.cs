namespace Qel.Vo;

public static partial class GlobalEnums
{
    public enum TileGridType
    {
        Default,
        Isometric,
    }
}
