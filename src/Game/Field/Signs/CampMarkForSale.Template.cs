namespace Qel.Vo;

partial class CampMarkForSale
{
    // The zone whose sign has the colours of the sky, since its cottage stands on clouds.
    const int Terrace = 61;
    const string Sky = ".cream{--md:#A5E9FB}.leaf{--md:#FFFFFF}.crown{--md:#FBA3C3}";

    readonly Figure[] _sprites;

    internal CampMarkForSale(TileDataBase tile)
    {
        _groupId = tile.TileGroup;
        var picture = new Figure { Sprite = PictureOf(tile.TileGroup), Layer = SortingLayers.Sky, Order = ObjectRendersOrderOverrider.GetRenderOrderByTilePosition(tile.position) + 5 };
        _sprites = [picture];
        Build(new SceneObject(null, [picture]) { Position = new(GridInfo.Isometric.ToWorld(tile.position), 0) }.With(new Collider()));
    }

    internal static Sprite PictureOf(int zone) => zone == Terrace ? Art.sale_sign.In(Sky) : Art.sale_sign;

    /// <summary>Creates a sign for each zone of the map that is sold, on the cell that the map marks for it.</summary>
    internal static List<CampMarkForSale> Of(MapData map) =>
        [.. map.Tiles.Where(tile => tile.TileGroupLeader && ZonesConfigStorage.Instance.IsPremiumGroup(tile.TileGroup)).Select(tile => new CampMarkForSale(tile))];
}
