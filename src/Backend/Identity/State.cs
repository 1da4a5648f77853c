using System.Collections.Immutable;
using Gaming.Http.Abstractions;
using Gaming.IdentityProvider.Contracts.V1;

namespace Gaming.Facade;

/// <summary>The tokens of all origins with which the player is signed in.</summary>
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

    // Created once, because until the first change each read creates a new record.
    static string LocalUserId { get; } = $"{Guid.NewGuid()}-local";
}
