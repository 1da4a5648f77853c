using Gaming.Facade.Configuration;

namespace Gaming.Facade;

/// <summary>The newest save, and which versions the file and the cloud have.</summary>
sealed record State
{
    internal const long NoRevision = -1;

    public bool IsLoaded { get; init; }

    public long InMemoryEpoch { get; init; }

    public long SavedEpoch { get; init; }

    public long SyncedEpoch { get; init; }

    public byte[]? CurrentData { get; init; }

    public long CurrentRevision { get; init; } = NoRevision;

    public string ClientId { get; init; } = Guid.NewGuid().ToString();

    public DateTimeOffset LastLocalSave { get; init; } = DateTimeOffset.MinValue;

    public DateTimeOffset LastCloudSave { get; init; } = DateTimeOffset.MinValue;

    public Presence Presence { get; init; }
}
