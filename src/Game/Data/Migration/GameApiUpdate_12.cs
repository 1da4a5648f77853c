namespace Qel.Vo.Common.Data;

/// <summary>Makes zones without required bird points available, and moves small totems into bubbles.</summary>
public sealed class GameApiUpdate_12 : IGameApiUpdate
{
    public int GameApiVersion => 12;

    public void UpdatePlayerProfile(PlayerProfile profile)
    {
        if (profile.CampModel is not { } camp) return;
        var known = camp.AbleToUnlockTileGroups.Concat(camp.OpenedTileGroups).ToHashSet();
        camp.AbleToUnlockTileGroups.AddRange(ZonesConfigStorage.Instance.Zones.Where(zone => zone.Animal_points < 0 && !known.Contains(zone.Area_id)).Select(zone => zone.Area_id));
    }

    public void UpdateMapData(MapData mapData, MapData referenceMapData)
    {
        if (!GameLevelManager.IsCamp(mapData.ID) || PlayerProfile.Instance?.CampModel is not { } camp) return;
        foreach (var totem in mapData.StaticObjects.FindAll(IsTotem)) camp.UnclaimedBubbleRewards.AddUnclaimed(totem);
        mapData.StaticObjects.RemoveAll(IsTotem);
        if (camp.UnclaimedTrailerRewards.Count == 0) return;
        foreach (var reward in camp.UnclaimedTrailerRewards.GetUncollectedWithClaim())
            (IsTotem(reward) ? camp.UnclaimedBubbleRewards : camp.UnclaimedTrailerRewards).AddUnclaimed(reward);
    }

    static bool IsTotem(ActorItemData item) => item.IsCurType(ActorStaticType.MAD_Small_totem_bird);
}
