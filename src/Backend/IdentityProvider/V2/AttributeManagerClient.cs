using Gaming.ClientUtilities;
using Gaming.FunctionalExtensions;
using Gaming.IdentityProvider.Client.V2.Models;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.ServiceModel.Abstractions;
using Gaming.ServiceModel.Authorization.Abstractions;
using Gaming.ServiceModel.ErrorFlow;
using Error = Gaming.IdentityProvider.Contracts.V2.Error;

namespace Gaming.IdentityProvider.Client.V2;

public sealed class AttributeManagerClient(Uri identityProviderUri, Func<Task<string?>> idTokenFactory, TimeSpan? timeout = null) : ClientBase(identityProviderUri, idTokenFactory, timeout), IAttributeManager
{
    public Task<ServiceResult<Unit, Error>> AddAttributeValueAsync(UserId userId, string attribute, string value) =>
        SendAsync<Unit>(HttpMethod.Put, $"/api/v2/users/{userId}/attributes/{Segment(attribute)}/{Segment(value)}");

    public Task<ServiceResult<Unit, Error>> RemoveAttributeValueAsync(UserId userId, string attribute, string value) =>
        SendAsync<Unit>(HttpMethod.Delete, $"/api/v2/users/{userId}/attributes/{Segment(attribute)}/{Segment(value)}");

    public Task<ServiceResult<IReadOnlyDictionary<string, HashSet<string>>, Error>> GetUserAttributesAsync(UserId userId) =>
        SendAsync<IReadOnlyDictionary<string, HashSet<string>>>(HttpMethod.Get, $"/api/v2/users/{userId}/attributes");
}
