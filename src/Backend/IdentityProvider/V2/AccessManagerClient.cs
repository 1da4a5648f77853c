using Gaming.ClientUtilities;
using Gaming.FunctionalExtensions;
using Gaming.IdentityProvider.Client.V2.Models;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.ServiceModel.Abstractions;
using Gaming.ServiceModel.Authorization.Abstractions;
using Gaming.ServiceModel.ErrorFlow;
using Error = Gaming.IdentityProvider.Contracts.V2.Error;

namespace Gaming.IdentityProvider.Client.V2;

public sealed class AccessManagerClient(Uri identityProviderUri, Func<Task<string?>> idTokenFactory, TimeSpan? timeout = null) : ClientBase(identityProviderUri, idTokenFactory, timeout), IAccessManager
{
    public Task<ServiceResult<IReadOnlyCollection<string>, Error>> ListContractIdsAsync(PagingParameters? pagingParameters) =>
        SelectAsync(SendAsync<ContractIdResponse[]>(HttpMethod.Get, $"/api/v2/contracts{Page(pagingParameters).Add("fields", "id")}"), answer => answer.Id);

    public Task<ServiceResult<Contract, Error>> GetContractAsync(string contractId) =>
        SendAsync<Contract>(HttpMethod.Get, $"/api/v2/contracts/{Segment(contractId)}");

    public Task<ServiceResult<IReadOnlyCollection<Contract>, Error>> GetContractsAsync(PagingParameters? pagingParameters) =>
        SendAsync<IReadOnlyCollection<Contract>>(HttpMethod.Get, $"/api/v2/contracts{Page(pagingParameters)}");

    public Task<ServiceResult<Unit, Error>> RegisterRoleAsync(string roleName, bool isDefault, bool isContract) =>
        SendAsync<Unit>(HttpMethod.Put, $"/api/v2/roles/{Segment(roleName)}{Query.Add("isDefault", isDefault).Add("isContract", isContract)}");

    public Task<ServiceResult<Unit, Error>> DeleteRoleAsync(string roleName) =>
        SendAsync<Unit>(HttpMethod.Delete, $"/api/v2/roles/{Segment(roleName)}");

    public Task<ServiceResult<IReadOnlyCollection<string>, Error>> ListRoleNamesAsync(PagingParameters? pagingParameters) =>
        SelectAsync(SendAsync<RoleNameResponse[]>(HttpMethod.Get, $"/api/v2/roles{Page(pagingParameters).Add("fields", "name")}"), answer => answer.Name);

    public Task<ServiceResult<Role, Error>> GetRoleAsync(string roleName) =>
        SendAsync<Role>(HttpMethod.Get, $"/api/v2/roles/{Segment(roleName)}");

    public Task<ServiceResult<IReadOnlyCollection<Role>, Error>> GetRolesAsync(PagingParameters pagingParameters) =>
        SendAsync<IReadOnlyCollection<Role>>(HttpMethod.Get, $"/api/v2/roles{Page(pagingParameters ?? throw new ArgumentNullException(nameof(pagingParameters)))}");

    public Task<ServiceResult<Unit, Error>> AddPermissionToRoleAsync(string roleName, Permission permission) =>
        SendAsync<Unit>(HttpMethod.Put, $"/api/v2/roles/{Segment(roleName)}/permissions/{Segment(permission.OperationId)}{Query.Add("area", permission.Area)}");

    public Task<ServiceResult<Unit, Error>> RemovePermissionFromRoleAsync(string roleName, string operationId) =>
        SendAsync<Unit>(HttpMethod.Delete, $"/api/v2/roles/{Segment(roleName)}/permissions/{Segment(operationId)}");

    public Task<ServiceResult<IReadOnlyCollection<string>, Error>> GetUserRoleNamesAsync(UserId userId) =>
        SendAsync<IReadOnlyCollection<string>>(HttpMethod.Get, $"/api/v2/users/{userId}/roles");

    public Task<ServiceResult<IReadOnlyCollection<Permission>, Error>> GetUserPermissionsAsync(UserId userId) =>
        SendAsync<IReadOnlyCollection<Permission>>(HttpMethod.Get, $"/api/v2/users/{userId}/permissions");

    public Task<ServiceResult<Unit, Error>> AssignRoleAsync(UserId userId, string roleName) =>
        SendAsync<Unit>(HttpMethod.Put, $"/api/v2/users/{userId}/roles/{Segment(roleName)}");

    public Task<ServiceResult<Unit, Error>> RemoveRoleAsync(UserId userId, string roleName) =>
        SendAsync<Unit>(HttpMethod.Delete, $"/api/v2/users/{userId}/roles/{Segment(roleName)}");
}
