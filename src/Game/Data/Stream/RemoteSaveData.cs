namespace Qel.Vo.Data;

/// <summary>All of a player's progress: the profile, and one map a level, each as bytes of its own.</summary>
[Serializable]
public sealed class RemoteSaveData
{
    public int SaveTimestamp { get; set; }
    public float SizeKb { get; set; }
    public string? ProfileJson { get; set; }
    byte[]? _profileBinary;
    Dictionary<int, byte[]> _levelSaves = [];
    CampaingData _campaingData = new();

    public bool IsProfileNotInited => _profileBinary is null or [];
    public CampaingData CampaingData { set => _campaingData = value; }

    public Task<PlayerProfile?> ParsePlayerProfile() => Task.FromResult<PlayerProfile?>(default);

    public Task TryJsonToBinaryMigrate() => Task.CompletedTask;

    public void ApplyLegacySaveData(PlayerProfile? profile) { }

    public void SaveProfileJson(PlayerProfile profile) { }

    public Task<byte[]?> SaveProfileBinary(PlayerProfile? profile) => Task.FromResult(_profileBinary);

    public void StoreLevel(int id, byte[] bytes) => _levelSaves[id] = bytes;

    public void RemoveLevel(int id) { }

    public void ResetAllLevels() { }

    public byte[]? GetLevelData(int id) => _levelSaves.GetValueOrDefault(id);

    public Task CheckCampDataNotValid() => Task.CompletedTask;
}
