namespace Qel.Vo;

/// <summary>Whose land is whose: zone 0 and what was opened belong to the player, in all places alike.</summary>
public static class LayersUtility
{
    public const int DEFAULT_GROUP_ID = 0;

    static List<int> OpenedZones => PlayerProfile.Instance.CampModel.OpenedTileGroups;

    public static HashSet<int> GetPlayerZones(PlayerProfile player) => [DEFAULT_GROUP_ID, .. player.CampModel.OpenedTileGroups];

    public static HashSet<int> GetTileGroupToLoad() => GetPlayerZones(PlayerProfile.Instance);

    /// <summary>Nothing of it is seen yet.</summary>
    public static bool IsGroupLockedAndHidden(int tileGroup) => tileGroup != DEFAULT_GROUP_ID && !OpenedZones.Contains(tileGroup);

    public static HashSet<TileData> GetTilesOfGroup(MapData mapData, int tileGroup)
    {
        ArgumentNullException.ThrowIfNull(mapData);
        return [.. mapData.Tiles.Where(tile => tile.TileGroup == tileGroup)];
    }

    /// <summary>What stands on cells of a zone. What stands on no tile belongs to none.</summary>
    public static StaticItemData[] GetStaticActorsOfGroup(MapData mapData, int tileGroup)
    {
        var cells = GetTilesOfGroup(mapData, tileGroup).Select(tile => tile.position).ToHashSet();
        return [.. mapData.StaticObjects.Where(item => cells.Contains(item.currentPosition))];
    }

    /// <summary>Land of zones that are still closed lies under clouds.</summary>
    public static void UpdateCloudedState(MapData mapData)
    {
        ArgumentNullException.ThrowIfNull(mapData);
        var open = GetTileGroupToLoad();
        foreach (var tile in mapData.Tiles) if (!open.Contains(tile.TileGroup)) tile.SetCloudedSilent(true);
    }

    public static DynamicBubbleItemData CreateBubbleData(Vector3 position) =>
        (DynamicBubbleItemData)ActorDataCreator.GenerateDynamicItemData(ActorDynamicType.bubble, position);

    /// <summary>Zones that the player's birds would suffice for.</summary>
    public static List<int> GetAvailableNonOpenedZonesByAnimalPower()
    {
        var open = GetTileGroupToLoad();
        return ZonesConfigStorage.Instance.GetAreasAwailableForBirdpower(PlayerProfile.Instance.CampModel.BirdPointModel.BirdPoints).FindAll(zone => !open.Contains(zone));
    }
}
