namespace Qel.Vo;

partial class CampMarkForSale
{
    readonly Figure[] _sprites;

    internal CampMarkForSale(TileDataBase tile)
    {
        _groupId = tile.TileGroup;
        var picture = new Figure { Sprite = Art.sale_sign, Layer = SortingLayers.Sky, Order = ObjectRendersOrderOverrider.GetRenderOrderByTilePosition(tile.position) + 5 };
        _sprites = [picture];
        Build(new SceneObject(null, [picture]) { Position = new(GridInfo.Isometric.ToWorld(tile.position), 0) }.With(new Collider()));
    }

    /// <summary>One for each zone of a map that is sold, on the cell where its sign belongs.</summary>
    internal static List<CampMarkForSale> Of(MapData map) =>
        [.. map.Tiles.Where(tile => tile.TileGroupLeader && ZonesConfigStorage.Instance.IsPremiumGroup(tile.TileGroup)).Select(tile => new CampMarkForSale(tile))];
}
