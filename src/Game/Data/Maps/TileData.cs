namespace Qel.Vo.Data;

public sealed class TileData : TileDataBase;
