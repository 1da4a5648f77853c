using System.Net;
using Gaming.FunctionalExtensions;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.ServiceModel.Abstractions;
using Gaming.ServiceModel.Authorization.Abstractions;
using Gaming.ServiceModel.ErrorFlow;
using Microsoft.IdentityModel.Tokens;
using Error = Gaming.IdentityProvider.Contracts.V2.Error;
using ErrorType = Gaming.IdentityProvider.Contracts.V2.ErrorType;

namespace Gaming.IdentityProvider.Client.V2.Retryable;

/// <summary>Repeats calls that failed for a reason that may be temporary.</summary>
public abstract class RetryableBase(object contract, int retryCount) : IDisposable
{
    public void Dispose()
    {
        (contract as IDisposable)?.Dispose();
        GC.SuppressFinalize(this);
    }

    protected Task<ServiceResult<T, Error>> RetryAsync<T>(Func<Task<ServiceResult<T, Error>>> func) => RetryAsync(func, result => result.Error?.Type == ErrorType.Unknown);

    protected async Task<T> RetryAsync<T>(Func<Task<T>> func, Func<T, bool> mayPass)
    {
        for (var left = retryCount; ; left--)
        {
            try
            {
                var result = await func().ConfigureAwait(false);
                if (left <= 0 || !mayPass(result)) return result;
            }
            catch (Exception ex) when (left > 0 && ex is HttpRequestException or WebException or ApplicationException) { }
        }
    }
}

public sealed class RetryableIdentityProvider(IIdentityProvider identityProvider, int retryCount) : RetryableBase(identityProvider, retryCount), IIdentityProvider
{
    public Task<ServiceResult<string, Error>> AuthenticateAsync(string accessOrigin, string? accessToken) => RetryAsync(() => identityProvider.AuthenticateAsync(accessOrigin, accessToken));

    public Task<ServiceResult<Unit, Error>> AssignAccountAsync(UserId userId, string accessOrigin, string accessToken, bool force) => RetryAsync(() => identityProvider.AssignAccountAsync(userId, accessOrigin, accessToken, force));

    public Task<ServiceResult<Unit, Error>> UnassignAccountAsync(UserId userId, string accessOrigin) => RetryAsync(() => identityProvider.UnassignAccountAsync(userId, accessOrigin));
}

public sealed class RetryableAccessManager(IAccessManager accessManager, int retryCount) : RetryableBase(accessManager, retryCount), IAccessManager
{
    public Task<ServiceResult<IReadOnlyCollection<string>, Error>> ListContractIdsAsync(PagingParameters? pagingParameters) => RetryAsync(() => accessManager.ListContractIdsAsync(pagingParameters));

    public Task<ServiceResult<Contract, Error>> GetContractAsync(string contractId) => RetryAsync(() => accessManager.GetContractAsync(contractId));

    public Task<ServiceResult<IReadOnlyCollection<Contract>, Error>> GetContractsAsync(PagingParameters? pagingParameters) => RetryAsync(() => accessManager.GetContractsAsync(pagingParameters));

    public Task<ServiceResult<Unit, Error>> RegisterRoleAsync(string roleName, bool isDefault, bool isContract) => RetryAsync(() => accessManager.RegisterRoleAsync(roleName, isDefault, isContract));

    public Task<ServiceResult<Unit, Error>> DeleteRoleAsync(string roleName) => RetryAsync(() => accessManager.DeleteRoleAsync(roleName));

    public Task<ServiceResult<IReadOnlyCollection<string>, Error>> ListRoleNamesAsync(PagingParameters? pagingParameters) => RetryAsync(() => accessManager.ListRoleNamesAsync(pagingParameters));

    public Task<ServiceResult<Role, Error>> GetRoleAsync(string roleName) => RetryAsync(() => accessManager.GetRoleAsync(roleName));

    public Task<ServiceResult<IReadOnlyCollection<Role>, Error>> GetRolesAsync(PagingParameters pagingParameters) => RetryAsync(() => accessManager.GetRolesAsync(pagingParameters));

    public Task<ServiceResult<Unit, Error>> AddPermissionToRoleAsync(string roleName, Permission permission) => RetryAsync(() => accessManager.AddPermissionToRoleAsync(roleName, permission));

    public Task<ServiceResult<Unit, Error>> RemovePermissionFromRoleAsync(string roleName, string operationId) => RetryAsync(() => accessManager.RemovePermissionFromRoleAsync(roleName, operationId));

    public Task<ServiceResult<IReadOnlyCollection<string>, Error>> GetUserRoleNamesAsync(UserId userId) => RetryAsync(() => accessManager.GetUserRoleNamesAsync(userId));

    public Task<ServiceResult<IReadOnlyCollection<Permission>, Error>> GetUserPermissionsAsync(UserId userId) => RetryAsync(() => accessManager.GetUserPermissionsAsync(userId));

    public Task<ServiceResult<Unit, Error>> AssignRoleAsync(UserId userId, string roleName) => RetryAsync(() => accessManager.AssignRoleAsync(userId, roleName));

    public Task<ServiceResult<Unit, Error>> RemoveRoleAsync(UserId userId, string roleName) => RetryAsync(() => accessManager.RemoveRoleAsync(userId, roleName));
}

public sealed class RetryableAttributeManager(IAttributeManager attributeManager, int retryCount) : RetryableBase(attributeManager, retryCount), IAttributeManager
{
    public Task<ServiceResult<Unit, Error>> AddAttributeValueAsync(UserId userId, string attribute, string value) => RetryAsync(() => attributeManager.AddAttributeValueAsync(userId, attribute, value));

    public Task<ServiceResult<Unit, Error>> RemoveAttributeValueAsync(UserId userId, string attribute, string value) => RetryAsync(() => attributeManager.RemoveAttributeValueAsync(userId, attribute, value));

    public Task<ServiceResult<IReadOnlyDictionary<string, HashSet<string>>, Error>> GetUserAttributesAsync(UserId userId) => RetryAsync(() => attributeManager.GetUserAttributesAsync(userId));
}

public sealed class RetryableScopeManager(IScopeManager scopeManager, int retryCount) : RetryableBase(scopeManager, retryCount), IScopeManager
{
    public Task<ServiceResult<Unit, Error>> AddScopeValueAsync(UserId userId, string scope, string value) => RetryAsync(() => scopeManager.AddScopeValueAsync(userId, scope, value));

    public Task<ServiceResult<Unit, Error>> SetScopeValueAsync(UserId userId, string scope, string value) => RetryAsync(() => scopeManager.SetScopeValueAsync(userId, scope, value));

    public Task<ServiceResult<Unit, Error>> RemoveScopeValueAsync(UserId userId, string scope, string value) => RetryAsync(() => scopeManager.RemoveScopeValueAsync(userId, scope, value));

    public Task<ServiceResult<Unit, Error>> ClearScopeValuesAsync(UserId userId, string scope) => RetryAsync(() => scopeManager.ClearScopeValuesAsync(userId, scope));

    public Task<ServiceResult<IReadOnlyDictionary<string, HashSet<string>>, Error>> GetUserScopesAsync(UserId userId) => RetryAsync(() => scopeManager.GetUserScopesAsync(userId));
}

public sealed class RetryableServiceRegistry(IServiceRegistry serviceRegistry, int retryCount) : RetryableBase(serviceRegistry, retryCount), IServiceRegistry
{
    public Task<ServiceResult<string, Error>> RegisterServiceAsync(Service service, IReadOnlyCollection<Permission> requiredPermissions) => RetryAsync(() => serviceRegistry.RegisterServiceAsync(service, requiredPermissions));

    public Task<ServiceResult<Unit, Error>> RemoveServiceAsync(string serviceName) => RetryAsync(() => serviceRegistry.RemoveServiceAsync(serviceName));
}

public sealed class RetryableIdentityParametersProvider(IIdentityParametersProvider provider, int retryCount) : RetryableBase(provider, retryCount), IIdentityParametersProvider
{
    public TokenValidationParameters Parameters => provider.Parameters;

    public Task<JsonWebKeySet> GetJsonWebKeysAsync() => RetryAsync(provider.GetJsonWebKeysAsync, _ => false);
}
