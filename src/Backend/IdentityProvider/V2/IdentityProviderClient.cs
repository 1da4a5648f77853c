using Gaming.ClientUtilities;
using Gaming.FunctionalExtensions;
using Gaming.IdentityProvider.Client.V2.Models;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.ServiceModel.Abstractions;
using Gaming.ServiceModel.Authorization.Abstractions;
using Gaming.ServiceModel.ErrorFlow;
using Error = Gaming.IdentityProvider.Contracts.V2.Error;

namespace Gaming.IdentityProvider.Client.V2;

public sealed class IdentityProviderClient(Uri identityProviderUri, Func<Task<string?>> idTokenFactory, TimeSpan? timeout = null) : ClientBase(identityProviderUri, idTokenFactory, timeout), IIdentityProvider
{
    public Task<ServiceResult<string, Error>> AuthenticateAsync(string accessOrigin, string? accessToken) =>
        SendAsync<string>(HttpMethod.Get, $"/api/v2/identity/authenticate/{Segment(accessOrigin)}{Query.Add("accessToken", accessToken)}");

    public Task<ServiceResult<Unit, Error>> AssignAccountAsync(UserId userId, string accessOrigin, string accessToken, bool force) =>
        SendAsync<Unit>(HttpMethod.Put, $"/api/v2/users/{userId}/accounts/{Segment(accessOrigin)}{Query.Add("force", force)}", new AssignAccountRequest(accessToken));

    public Task<ServiceResult<Unit, Error>> UnassignAccountAsync(UserId userId, string accessOrigin) =>
        SendAsync<Unit>(HttpMethod.Delete, $"/api/v2/users/{userId}/accounts/{Segment(accessOrigin)}");
}
