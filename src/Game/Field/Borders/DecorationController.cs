/*
 * Creates a piece of scenery for each playable tile in the list, one after another, and asks the
 * border controller for its edge. The map's settings for the tile level give the offset and the
 * orders.
 */
namespace Qel.Vo;

/// <summary>Adds scenery around the land. The scenery does not change during play.</summary>
public sealed class DecorationController : Component
{
    [Inject] internal BorderController _borderController = null!;
    [Inject] internal LevelController _levelController = null!;
    [Inject] internal ICellConverter _cellConverter = null!;
    internal Func<DecorationTileObject> _decorationTemplate = () => new();

    public async Task GenerateDecorations(GlobalEnums.TileLevel level, IReadOnlyList<TileDataBase> tiles, MapData mapData)
    {
        var config = mapData.GetTileLevelConfig(level);
        var root = _levelController.GetDecorationTransform(level);
        foreach (var tile in tiles) await GenerateDecoration(tile, root, config);
    }

    public async Task GenerateDecoration(TileDataBase tile, SceneObject? root, TileLevelConfig config)
    {
        if (tile.IsNotPlayable) return;
        var decoration = _decorationTemplate();
        // Must precede Init, which may add the offset of the picture to this position.
        decoration.Object.Position = _cellConverter.CellToWorld(tile.position) + config.Offset;
        // Also set before Init, because a picture that Init turns into a moving puppet copies its
        // order from the figure.
        foreach (var figure in decoration.Object.All<Figure>()) figure.Order = ObjectRendersOrderOverrider.GetRenderOrderByTilePosition(tile.position) + config.TileOrder;
        if (root == null) OpenScene.Place(decoration); else root.Add(decoration);
        await decoration.Init(tile);
        _borderController.CreateBorder(tile, root, config.BorderOrder, config.Offset);
    }
}
