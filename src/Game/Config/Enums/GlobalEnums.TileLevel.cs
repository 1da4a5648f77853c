namespace Qel.Vo;

public static partial class GlobalEnums
{
    public enum TileLevel
    {
        Default,
        Level01,
        Level02,
        Level03,
        Level04,
        Level05,
    }
}
