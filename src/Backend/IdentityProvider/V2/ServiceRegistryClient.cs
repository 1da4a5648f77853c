using Gaming.ClientUtilities;
using Gaming.FunctionalExtensions;
using Gaming.IdentityProvider.Client.V2.Models;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.ServiceModel.Abstractions;
using Gaming.ServiceModel.Authorization.Abstractions;
using Gaming.ServiceModel.ErrorFlow;
using Error = Gaming.IdentityProvider.Contracts.V2.Error;

namespace Gaming.IdentityProvider.Client.V2;

public sealed class ServiceRegistryClient(Uri identityProviderUri, Func<Task<string?>> idTokenFactory, TimeSpan? timeout = null) : ClientBase(identityProviderUri, idTokenFactory, timeout), IServiceRegistry
{
    public Task<ServiceResult<string, Error>> RegisterServiceAsync(Service service, IReadOnlyCollection<Permission> requiredPermissions) =>
        SendAsync<string>(HttpMethod.Put, $"/api/v2/services/{Segment(service.Name)}", new RegisterServiceRequest(service.Contracts, requiredPermissions));

    public Task<ServiceResult<Unit, Error>> RemoveServiceAsync(string serviceName) =>
        SendAsync<Unit>(HttpMethod.Delete, $"/api/v2/services/{Segment(serviceName)}");
}
