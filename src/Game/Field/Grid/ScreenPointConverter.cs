namespace Qel.Vo;

/// <summary>Converts between field and screen positions for the current camera view.</summary>
public sealed class ScreenPointConverter
{
    [Inject] internal ICellConverter _cellConverter = null!;
    [Inject] internal CameraBehaviour _cameraBehaviour = null!;

    public Vector2 WorldToScreen(Vector3 world) => _cameraBehaviour.Camera.ToScreen(world);

    public Vector3 ScreenToWorld(Vector2 screen) => _cameraBehaviour.Camera.ToWorld(screen);

    public Vector2 TileToScreen(Cell cell) => WorldToScreen(_cellConverter.CellToWorld(cell));

    public Cell ScreenToTile(Vector2 screen) => _cellConverter.WorldToCell(ScreenToWorld(screen));
}
