using System.Collections.Immutable;
using Gaming.IdentityProvider.Client.V1;

namespace Gaming.Facade;

/// <summary>The user at the time of the request. Later logins do not change it.</summary>
public sealed class UserInfo
{
    readonly State _state;

    internal UserInfo(State state) => _state = state ?? throw new ArgumentNullException(nameof(state));

    public string UserId => IdToken?.ExtractNameIdentity() ?? _state.FakeUserId;

    public string? IdToken => _state.PrimaryToken;

    public ImmutableHashSet<AccessOrigin> ExistingOrigins => [.. _state.IdTokens.Keys];

    public ImmutableHashSet<string> AllIds => [.. _state.IdTokens.Values.Select(token => token.ExtractNameIdentity()).OfType<string>()];

    public ImmutableDictionary<AccessOrigin, string> IdTokens => _state.IdTokens;
}
