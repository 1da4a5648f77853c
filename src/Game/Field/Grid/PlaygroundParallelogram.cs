namespace Qel.Vo;

/// <summary>The field: its ground and what stands on it.</summary>
public sealed class PlaygroundParallelogram : Component, ICellConverter, IPlaygroundLayersContainer
{
    public GroundLayer GroundLayer { get; } = new();
    public ActorsLayer ActorsLayer { get; } = new();

    public Vector3 CellToWorld(Cell cell) => new(Isometric.ToWorld(cell), 0);

    public Cell WorldToCell(Vector3 world) => Isometric.ToCell(new(world.X, world.Y));

    protected override void OnCreated()
    {
        GroundLayer.Configurate(this);
        ActorsLayer.Configurate(this);
    }
}
