namespace Gaming.Facade;

public enum ConflictSource
{
    /// <summary>Another device has saved a newer state.</summary>
    NewerData,

    /// <summary>The player has signed in to another account.</summary>
    NewAccount,
}

/// <summary>The save to keep.</summary>
public enum ResolveTarget
{
    Local,
    Conflicted,

    /// <summary>The local save, which continues the one in the cloud. Nothing is lost with that one, so only the last of its kind is kept.</summary>
    Successor,
}

/// <summary>A save in the cloud that does not continue the local one.</summary>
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
