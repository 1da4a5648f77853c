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

    /// <summary>Names an upload until it is answered. Each upload has a new name, because a copy of this folder would take the next one under the same name for its own.</summary>
    public string? ClientId { get; init; }

    public DateTimeOffset LastLocalSave { get; init; } = DateTimeOffset.MinValue;

    public DateTimeOffset LastCloudSave { get; init; } = DateTimeOffset.MinValue;

    public Presence Presence { get; init; }
}
