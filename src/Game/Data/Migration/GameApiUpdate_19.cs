namespace Qel.Vo.Common.Data;

/// <summary>Counts the items given to open zones by type instead of by zone.</summary>
public sealed class GameApiUpdate_19 : IGameApiUpdate
{
    public int GameApiVersion => 19;

    public void UpdatePlayerProfile(PlayerProfile profile)
    {
        if (profile.CampModel is not { } camp) return;
        foreach (var area in camp.AreaDatas)
        {
            if (ZonesConfigStorage.Instance.GetTargetActor(area.AreaID) is not default(ActorStaticType) and var type) camp.AddCollectedAreaActor(type, area.GivenItemsCount);
            else Log.Warning($"Nothing is given to open zone {area.AreaID} any more, so {area.GivenItemsCount} are not counted.");
        }
    }
}
