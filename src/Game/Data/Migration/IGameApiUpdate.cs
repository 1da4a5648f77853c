namespace Qel.Vo.Common.Data;

/// <summary>Brings saved data up to one version of the save format.</summary>
public interface IGameApiUpdate
{
    int GameApiVersion { get; }

    void UpdatePlayerProfile(PlayerProfile profile) { }

    /// <summary>The reference is the level as its maker drew it. What is taken from it moves over.</summary>
    void UpdateMapData(MapData mapData, MapData referenceMapData) { }
}
