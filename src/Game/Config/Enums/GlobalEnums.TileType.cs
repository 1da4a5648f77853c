namespace Qel.Vo;

public static partial class GlobalEnums
{
    public enum TileType
    {
        Unknown = -1,
        alive,
        locked,
        death,
        back_grass,
        hole,
        invisible,
    }
}
