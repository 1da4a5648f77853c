namespace Qel.Vo;

/// <summary>Lights up one tile of a zone that opens. The effects of all tiles together draw the outline of the zone.</summary>
public sealed partial class UncloudFX : Component
{
    [Inject] internal ICellConverter _cellConverter = null!;
    [Inject] internal IPlaygroundLayersContainer _core = null!;
    CampCloudsModule? _campCloudsModule;

    public void Activate(Cell cell, IReadOnlySet<Cell> cloudedZone, CampCloudsModule module)
    {
        _campCloudsModule = module;
        Object.Position = _cellConverter.CellToWorld(cell);
        Object.Active = true;
        for (var i = 0; i < _borders.Length; i++)
        {
            var neighbour = cell + Directions.Directions4[i];
            _borders[i].Object.Active = !(cloudedZone.Contains(neighbour) && _core.GroundLayer.GetTileAt(neighbour) != null);
        }
        _animator.Play(Shine);
    }

    public void OnAnimationEnd() => _campCloudsModule?.UncloudFxPool.Return(this);
}
