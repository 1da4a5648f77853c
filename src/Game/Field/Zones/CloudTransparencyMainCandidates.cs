/*
 * Lists zones in the order of GetSortedCampSettings and keeps the first ones whose sign is due, up
 * to a configured number. IsShown is applied before the cut, so a zone that is filtered out takes
 * no place from a later one.
 */
namespace Qel.Vo;

/// <summary>The next zones that open for bird points.</summary>
public sealed class CloudTransparencyMainCandidates(CampCloudsModule module) : ICloudTransparencyCandidates
{
    readonly HashSet<int> _cloudTilesGroupsInCurrentLevel = [.. GameLevelManager.CurrentMapData!.TileGroups!];

    public List<int> GetCandidates() =>
        [.. GetOpenCandidates().Where(IsShown).Take(GeneralConfigStorage.Instance.GetGeneralParam("candidate_cloud_number"))];

    /// <summary>All zones that are not open yet, the cheapest first.</summary>
    public static List<int> GetOpenCandidates()
    {
        var opened = PlayerProfile.Instance.CampModel.OpenedTileGroups;
        return [.. ZonesConfigStorage.Instance.GetSortedCampSettings().Where(zone => zone.Is_Prime || zone.Animal_points > 0 && !opened.Contains(zone.Area_id)).Select(zone => zone.Area_id)];
    }

    /// <summary>
    /// Drops bought zones, which GetOpenCandidates lets through, as well as zones off this map,
    /// locked by a parameter or without a group.
    /// </summary>
    bool IsShown(int zoneId) =>
        _cloudTilesGroupsInCurrentLevel.Contains(zoneId) && ZonesConfigStorage.Instance.GetZone(zoneId) is { Is_Prime: false } row
        && row.Params.GetParam(CampSettings.IsLocked) == null && module.GetGroup(zoneId) is { } group && group.NeedShowUnlockButton();
}
