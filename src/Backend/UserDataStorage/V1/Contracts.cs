using System.Globalization;

namespace Gaming.UserDataStorage.Contracts.V1;

/// <summary>Stores one save per user, with a revision that grows with each change.</summary>
public interface IUserDataStorage
{
    Task<LoadResult?> LoadUserDataAsync(string idToken);

    Task<long> StoreUserDataAsync(string idToken, byte[] data, long? expectedRevision, string clientId);

    Task DeleteUserDataAsync(string idToken, long? expectedRevision);

    Task<IReadOnlyDictionary<DateTimeOffset, byte[]>> LoadHistoryAsync(string idToken);
}

public interface IWriteCacheSyncer
{
    Task SyncWriteCacheAsync();
}

public sealed class LoadResult
{
    public long Revision { get; set; }

    public byte[]? Payload { get; set; }
}

public sealed class RevisionMismatchException(long? expectedRevision, long? actualRevision, string? latestClientId)
    : ArgumentException($"Expected revision {Text(expectedRevision)} but found {Text(actualRevision)}", nameof(expectedRevision))
{
    public long? ExpectedRevision { get; } = expectedRevision;

    public long? ActualRevision { get; } = actualRevision;

    public string? LatestClientId { get; } = latestClientId;

    static string Text(long? revision) => revision?.ToString(CultureInfo.InvariantCulture) ?? "<null>";
}

public sealed class TooFewBytesException(long previousSize, long newSize, string origin)
    : ArgumentException($"The new save is {previousSize - newSize} bytes less than the previous one ({origin} side).", "data")
{
    public long PreviousSize { get; } = previousSize;

    public long NewSize { get; } = newSize;

    public string Origin { get; } = origin;
}
