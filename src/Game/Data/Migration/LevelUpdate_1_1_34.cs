namespace Qel.Vo.Common.Data;

/// <summary>Updates saves that are older than the version number of the format.</summary>
public sealed class LevelUpdate_1_1_34
{
    public string Version => "1.1.34";

    public void UpdatePlayerProfile(PlayerProfile profile)
    {
        GameApiUpdateHelper.Renew(profile.CampModel?.UncollectedObjects, Mushroom);
        GameApiUpdateHelper.UnlockReachedZones(profile);
    }

    public void UpdateMapData(MapData mapData, MapData referenceMapData)
    {
        if (GameLevelManager.IsCamp(mapData.ID)) GameApiUpdateHelper.RedrawZones(mapData, referenceMapData, [43, 44, 45], onlyMoved: false);
        GameApiUpdateHelper.Renew(mapData, Mushroom);
    }

    static ActorStaticType? Mushroom(ActorStaticType type)
    {
        if (!GameApiUpdateHelper.Mushrooms.Contains(type)) return null;
        Log.Info("Update mushroom");
        return type;
    }
}
