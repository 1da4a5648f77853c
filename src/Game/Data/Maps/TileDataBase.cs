namespace Qel.Vo.Data;

public class TileDataBase;
