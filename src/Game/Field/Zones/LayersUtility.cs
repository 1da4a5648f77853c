namespace Qel.Vo;

/// <summary>Finds out which zones belong to the player: zone 0 and all opened ones, in every place.</summary>
public static class LayersUtility
{
    public const int DEFAULT_GROUP_ID = 0;

    static List<int> OpenedZones => PlayerProfile.Instance.CampModel.OpenedTileGroups;

    public static HashSet<int> GetPlayerZones(PlayerProfile player) => [DEFAULT_GROUP_ID, .. player.CampModel.OpenedTileGroups];

    public static HashSet<int> GetTileGroupToLoad() => GetPlayerZones(PlayerProfile.Instance);

    /// <summary>True for zones that are covered by clouds or mist.</summary>
    public static bool IsGroupLockedAndHidden(int tileGroup) => tileGroup != DEFAULT_GROUP_ID && !OpenedZones.Contains(tileGroup);

    public static HashSet<TileData> GetTilesOfGroup(MapData mapData, int tileGroup)
    {
        ArgumentNullException.ThrowIfNull(mapData);
        return [.. mapData.Tiles.Where(tile => tile.TileGroup == tileGroup)];
    }

    /// <summary>The things on the cells of a zone. A thing outside all tiles belongs to no zone.</summary>
    public static StaticItemData[] GetStaticActorsOfGroup(MapData mapData, int tileGroup)
    {
        var cells = GetTilesOfGroup(mapData, tileGroup).Select(tile => tile.position).ToHashSet();
        return [.. mapData.StaticObjects.Where(item => cells.Contains(item.currentPosition))];
    }

    /// <summary>Marks the land of closed zones as covered by clouds.</summary>
    public static void UpdateCloudedState(MapData mapData)
    {
        ArgumentNullException.ThrowIfNull(mapData);
        var open = GetTileGroupToLoad();
        foreach (var tile in mapData.Tiles) if (!open.Contains(tile.TileGroup)) tile.SetCloudedSilent(true);
    }

    public static DynamicBubbleItemData CreateBubbleData(Vector3 position) =>
        (DynamicBubbleItemData)ActorDataCreator.GenerateDynamicItemData(ActorDynamicType.bubble, position);

    /// <summary>Closed zones for which the player has enough bird points.</summary>
    public static List<int> GetAvailableNonOpenedZonesByAnimalPower()
    {
        var open = GetTileGroupToLoad();
        return ZonesConfigStorage.Instance.GetAreasAwailableForBirdpower(PlayerProfile.Instance.CampModel.BirdPointModel.BirdPoints).FindAll(zone => !open.Contains(zone));
    }
}
