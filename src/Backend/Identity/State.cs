using System.Collections.Immutable;
using Gaming.Http.Abstractions;
using Gaming.IdentityProvider.Contracts.V1;

namespace Gaming.Facade;

/// <summary>The token of every origin that the player is logged in with.</summary>
sealed record State
{
    static readonly AccessOrigin[] Ranking = [AccessOrigin.Facebook, AccessOrigin.Google, AccessOrigin.AppleId, AccessOrigin.Guest];

    public bool IsLoaded { get; init; }

    public ImmutableDictionary<AccessOrigin, string> IdTokens { get; init; } = ImmutableDictionary<AccessOrigin, string>.Empty;

    public IIdentityProvider? IdentityProvider { get; init; }

    public string FakeUserId { get; init; } = LocalUserId;

    public IHttpClient? HttpClient { get; init; }

    internal AccessOrigin? PrimaryOrigin => Ranking.Where(IdTokens.ContainsKey).Cast<AccessOrigin?>().FirstOrDefault();

    internal string? PrimaryToken => PrimaryOrigin is { } origin ? IdTokens[origin] : null;

    // One for the run: before the first change every read makes a new record.
    static string LocalUserId { get; } = $"{Guid.NewGuid()}-local";
}
