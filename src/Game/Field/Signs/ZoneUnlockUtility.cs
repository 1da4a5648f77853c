namespace Qel.Vo;

/// <summary>Checks which zones must be open before another one can be opened.</summary>
public static class ZoneUnlockUtility
{
    /// <summary>Whether the condition of the zone is fulfilled. A zone without its own condition uses that of the next lower zone.</summary>
    public static bool IsZoneConditionComplete(int targetZoneID)
    {
        if (targetZoneID < 0) throw new ArgumentException($"Zone ID can't be negative: {targetZoneID}", nameof(targetZoneID));
        foreach (var id in GameLevelManager.CurrentMapData!.TileGroups!.Where(id => id <= targetZoneID).OrderDescending())
        {
            if (ZonesConfigStorage.Instance.GetZone(id) is not { } row) return true;
            if (row.Params.GetParam(CampSettings.ButtonZoneCondition) is { IntValue: not 0 and var condition }) return IsOpened(condition);
        }
        return true;
    }

    public static bool IsRelatedZoneOpened(int targetZoneID) => IsNamedZoneOpened(targetZoneID, CampSettings.ButtonZoneCondition);

    /// <summary>Whether the zone is offered although it touches no open land.</summary>
    public static bool IsForceAvailable(int groupId) => IsNamedZoneOpened(groupId, CampSettings.ForceAvailable);

    static bool IsNamedZoneOpened(int zone, string param) => ZonesConfigStorage.Instance.GetZone(zone)?.Params.GetParam(param) is { } named && IsOpened(named.IntValue);

    static bool IsOpened(int zone) => PlayerProfile.Instance.CampModel.OpenedTileGroups.Contains(zone);
}
