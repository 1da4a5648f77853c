namespace Qel.Vo.Configs;

/// <summary>The drop ids of a minigame's prizes, by the power of the player's birds.</summary>
public sealed class MinigameGroupsConfigStorage : ConfigStorageBase<MinigameGroupsConfigStorage, MinigameGroupsConfig>
{
    ConfigGroupStorage<MinigameGroupsConfig> _configGroups = new();

    public override string DefaultConfigFileName => "mg_group";
    public override string OverrideName => "mg_group_override";

    public override void LoadConfigData(ConfigFilesLoadingLocator locator)
    {
        _configGroups.Dispose();
        base.LoadConfigData(locator);
        _configGroups = Data.ByUserGroup(DropConfigStorage.UserGroupParam);
    }

    public override IEnumerable<string> Faults()
    {
        foreach (var game in MinigamesScheduleConfigStorage.Instance.Data.Select(row => MinigameHelper.ToGameName(row.Type)))
            if (!Array.Exists(Data, row => string.Equals(row.Name, game, StringComparison.OrdinalIgnoreCase))) yield return $"{game} has no prizes";
        foreach (var id in GetAllDropIds().Except(DropConfigStorage.Instance.Data.Select(drop => drop.Drop_ID))) yield return $"the prizes of drop {id} have no rows";
    }

    public List<MinigameGroupsConfig> GetGroups() => [.. Data];

    /// <summary>The drop ids for the player's bird power. Above all ranges, the highest range applies.</summary>
    public List<int> GetDropIds(string name)
    {
        var power = PlayerProfile.Instance.CampModel.BirdPointModel.MaxBirdPower;
        List<MinigameGroupsConfig> rows = [.. _configGroups.GetGroupConfigsFirebase().Where(row => string.Equals(row.Name, name, StringComparison.OrdinalIgnoreCase))];
        return (rows.Find(row => row.MinAnimalPower <= power && power < row.MaxAnimalPower) ?? rows.OrderBy(row => row.MaxAnimalPower).Last()).Drop_ID;
    }

    public List<int> GetAllDropIds() => [.. Data.SelectMany(row => row.Drop_ID).Distinct()];
}
