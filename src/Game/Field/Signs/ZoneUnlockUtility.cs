namespace Qel.Vo;

/// <summary>Checks which zones must be open before another one can be opened.</summary>
public static class ZoneUnlockUtility
{
    /// <summary>Whether the condition of the zone is fulfilled.</summary>
    public static bool IsZoneConditionComplete(int targetZoneID) => GetZoneBefore(targetZoneID) is not { } before || IsOpened(before);

    /// <summary>The first closed zone on the way to this one, or null.</summary>
    public static int? FindNextOnTheWayTo(int zone)
    {
        int? next = null;
        while (GetZoneBefore(zone) is { } before && before < zone && !IsOpened(before)) next = zone = before;
        return next;
    }

    // The zone that must be open before. A zone without its own condition uses that of the next lower zone.
    static int? GetZoneBefore(int targetZoneID)
    {
        if (targetZoneID < 0) throw new ArgumentException($"Zone ID can't be negative: {targetZoneID}", nameof(targetZoneID));
        foreach (var id in GameLevelManager.CurrentMapData!.TileGroups!.Where(id => id <= targetZoneID).OrderDescending())
        {
            if (ZonesConfigStorage.Instance.GetZone(id) is not { } row) return null;
            if (row.Params.GetParam(CampSettings.ButtonZoneCondition) is { IntValue: not 0 and var condition }) return condition;
        }
        return null;
    }

    public static bool IsRelatedZoneOpened(int targetZoneID) => IsNamedZoneOpened(targetZoneID, CampSettings.ButtonZoneCondition);

    /// <summary>Whether the zone is offered although it touches no open land.</summary>
    public static bool IsForceAvailable(int groupId) => IsNamedZoneOpened(groupId, CampSettings.ForceAvailable);

    static bool IsNamedZoneOpened(int zone, string param) => ZonesConfigStorage.Instance.GetZone(zone)?.Params.GetParam(param) is { } named && IsOpened(named.IntValue);

    static bool IsOpened(int zone) => PlayerProfile.Instance.CampModel.OpenedTileGroups.Contains(zone);
}
