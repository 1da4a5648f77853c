namespace Gaming.Facade;

public enum ConflictSource
{
    /// <summary>Another device has saved since.</summary>
    NewerData,

    /// <summary>A login brought in another account.</summary>
    NewAccount,
}

/// <summary>Which save to keep.</summary>
public enum ResolveTarget { Local, Conflicted }

/// <summary>The cloud's save, which does not follow from the one here.</summary>
public sealed class ConflictDescriptor(
    ConflictSource source, AccessOrigin? newAccountOrigin, AccessOrigin? oldAccountOrigin, long localRevision, long conflictedRevision, byte[] conflictedData)
{
    public ConflictSource Source { get; } = source;

    public AccessOrigin? NewAccountOrigin { get; } = newAccountOrigin;

    public AccessOrigin? OldAccountOrigin { get; } = oldAccountOrigin;

    public long LocalRevision { get; } = localRevision;

    public long ConflictedRevision { get; } = conflictedRevision;

    public byte[] ConflictedData { get; } = conflictedData;
}
