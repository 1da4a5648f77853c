/*
 * Picks closed zones of the current map that wait for things from an activity, up to a configured
 * number. GetCandidates filters with IsWaiting, which uses GetActivityTypeByExtraItem to find the
 * activity behind the wanted thing.
 */
namespace Qel.Vo;

/// <summary>The next zones that open for carvings from a trip. Only trips that the player knows count.</summary>
public sealed class CloudTransparencyIngameActivityCandidates(CampCloudsModule module) : ICloudTransparencyCandidates
{
    /// <summary>
    /// Read once at construction, so an instance keeps the zones of the map that was current then.
    /// </summary>
    readonly HashSet<int> _cloudTilesGroupsInCurrentLevel = [.. GameLevelManager.CurrentMapData!.TileGroups!];

    public static IngameActivityType GetActivityTypeByExtraItem(ActorStaticType item) => item switch
    {
        ActorStaticType.MAD_Small_totem_bird => IngameActivityType.Madagascar,
        ActorStaticType.ATL_Small_totem_bird => IngameActivityType.Atlantis,
        _ => IngameActivityType.None,
    };

    /// <summary>
    /// Sorting comes before the cut, so zones needing 5, 2 and 3 things with a limit of 2 give
    /// those with 2 and 3.
    /// </summary>
    public List<int> GetCandidates()
    {
        var zones = ZonesConfigStorage.Instance;
        return
        [
            .. _cloudTilesGroupsInCurrentLevel.Where(IsWaiting).OrderBy(zones.GetTargetActorsCount)
                .Take(GeneralConfigStorage.Instance.GetGeneralParam("candidate_ingame_activity_cloud_number")),
        ];
    }

    bool IsWaiting(int zoneId)
    {
        var zones = ZonesConfigStorage.Instance;
        return module.GetGroup(zoneId) is { IsGroupUnlocked: false } && zones.GetZone(zoneId) is { } row && row.Params.GetParam(CampSettings.IsLocked) == null
            && GetActivityTypeByExtraItem(zones.GetTargetActor(zoneId)) is not IngameActivityType.None and var activity
            && PlayerProfile.Instance.IngameActivityModel.GetIngameActivityInfo(activity) != null && zones.GetTargetActorsCount(zoneId) > 0;
    }
}
