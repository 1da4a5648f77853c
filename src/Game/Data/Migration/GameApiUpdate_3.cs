namespace Qel.Vo.Common.Data;

/// <summary>Replaces tiles of the camp that now belong to another zone, and makes all zones available that the player's bird points allow.</summary>
public sealed class GameApiUpdate_3 : IGameApiUpdate
{
    public int GameApiVersion => 3;

    public void UpdatePlayerProfile(PlayerProfile profile) => GameApiUpdateHelper.UnlockReachedZones(profile);

    public void UpdateMapData(MapData mapData, MapData referenceMapData)
    {
        if (GameLevelManager.IsCamp(mapData.ID)) GameApiUpdateHelper.RedrawZones(mapData, referenceMapData, [46, 47, 48, 49, 50], onlyMoved: true);
    }
}
