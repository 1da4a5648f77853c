namespace Qel.Vo;

public static partial class GlobalEnums
{
    public enum TileLevelType
    {
        Ground,
        Static,
        Dynamic,
        Decoration,
    }
}
