namespace Qel.Vo;

/// <summary>Which zones must be open before another.</summary>
public static class ZoneUnlockUtility
{
    /// <summary>A zone without a condition of its own has that of the next lower one.</summary>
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

    /// <summary>Whether a zone is offered although it touches no open land.</summary>
    public static bool IsForceAvailable(int groupId) => IsNamedZoneOpened(groupId, CampSettings.ForceAvailable);

    static bool IsNamedZoneOpened(int zone, string param) => ZonesConfigStorage.Instance.GetZone(zone)?.Params.GetParam(param) is { } named && IsOpened(named.IntValue);

    static bool IsOpened(int zone) => PlayerProfile.Instance.CampModel.OpenedTileGroups.Contains(zone);
}
