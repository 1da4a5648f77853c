namespace Qel.Vo;

public static partial class GlobalEnums
{
    /// <summary>Names a kind of border. Kinds of different places may share a code.</summary>
    public static int GetBorderCode(TileType tileType, TileSubType tileSubType, TileBorderType borderType) =>
        tileType == TileType.Unknown ? -1 : (int)tileType * 100 + (int)tileSubType * 10 + (int)borderType;
}
