namespace Qel.Vo.Common.Data;

/// <summary>Updates saved data to one version of the save format.</summary>
public interface IGameApiUpdate
{
    int GameApiVersion { get; }

    void UpdatePlayerProfile(PlayerProfile profile) { }

    /// <summary>The reference is the original map of the level. Its tiles and objects may be moved into the player's map.</summary>
    void UpdateMapData(MapData mapData, MapData referenceMapData) { }
}
