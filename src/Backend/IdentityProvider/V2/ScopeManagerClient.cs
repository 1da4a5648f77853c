using Gaming.ClientUtilities;
using Gaming.FunctionalExtensions;
using Gaming.IdentityProvider.Client.V2.Models;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.ServiceModel.Abstractions;
using Gaming.ServiceModel.Authorization.Abstractions;
using Gaming.ServiceModel.ErrorFlow;
using Error = Gaming.IdentityProvider.Contracts.V2.Error;

namespace Gaming.IdentityProvider.Client.V2;

public sealed class ScopeManagerClient(Uri identityProviderUri, Func<Task<string?>> idTokenFactory, TimeSpan? timeout = null) : ClientBase(identityProviderUri, idTokenFactory, timeout), IScopeManager
{
    public Task<ServiceResult<Unit, Error>> AddScopeValueAsync(UserId userId, string scope, string value) =>
        SendAsync<Unit>(HttpMethod.Put, $"/api/v2/users/{userId}/scopes/{Segment(scope)}/{Segment(value)}");

    public Task<ServiceResult<Unit, Error>> SetScopeValueAsync(UserId userId, string scope, string value) =>
        SendAsync<Unit>(HttpMethod.Put, $"/api/v2/users/{userId}/scopes/{Segment(scope)}/{Segment(value)}{Query.Add("single", "true")}");

    public Task<ServiceResult<Unit, Error>> RemoveScopeValueAsync(UserId userId, string scope, string value) =>
        SendAsync<Unit>(HttpMethod.Delete, $"/api/v2/users/{userId}/scopes/{Segment(scope)}/{Segment(value)}");

    public Task<ServiceResult<Unit, Error>> ClearScopeValuesAsync(UserId userId, string scope) =>
        SendAsync<Unit>(HttpMethod.Delete, $"/api/v2/users/{userId}/scopes/{Segment(scope)}");

    public Task<ServiceResult<IReadOnlyDictionary<string, HashSet<string>>, Error>> GetUserScopesAsync(UserId userId) =>
        SendAsync<IReadOnlyDictionary<string, HashSet<string>>>(HttpMethod.Get, $"/api/v2/users/{userId}/scopes");
}
