namespace Qel.Vo;

public interface ICellConverter
{
    Vector3 CellToWorld(Cell cell);

    Cell WorldToCell(Vector3 world);
}
