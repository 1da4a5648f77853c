namespace Qel.Vo;

public static class LayersUtility
{
    /// <summary>Land of zones that are still closed lies under clouds.</summary>
    public static void UpdateCloudedState(MapData mapData)
    {
        var open = GetPlayerZones(PlayerProfile.Instance);
        foreach (var tile in mapData.Tiles)
            if (!open.Contains(tile.TileGroup)) tile.SetCloudedSilent(true);
    }

    public static HashSet<int> GetPlayerZones(PlayerProfile player) => [0, .. player.CampModel.OpenedTileGroups];

    /// <summary>Nothing of it is seen yet.</summary>
    public static bool IsGroupLockedAndHidden(int tileGroup) => tileGroup != 0 && !PlayerProfile.Instance.CampModel.OpenedTileGroups.Contains(tileGroup);

    public static DynamicBubbleItemData CreateBubbleData(Vector3 position) =>
        (DynamicBubbleItemData)ActorDataCreator.GenerateDynamicItemData(ActorDynamicType.bubble, position);

    public static List<TileData> GetTilesOfGroup(int groupId) => GameLevelManager.CurrentMapData!.Tiles.FindAll(tile => tile.TileGroup == groupId);
}
