/*
 * Wraps the identity contracts in decorators that trace calls and pass their results through
 * unchanged. The wrappers derived from TraceableBase forward each contract method through
 * TraceAsync, which hands TracedCall.RunAsync the user, the arguments to record and a delegate
 * that makes the real call. The anonymous args object decides which arguments are recorded, so a
 * value left out of it stays out of the span's arguments. The wrapper for token validation
 * parameters stands apart: its results aren't ServiceResult values, so it opens its own trace and
 * span.
 */
using System.Runtime.CompilerServices;
using Gaming.FunctionalExtensions;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.ServiceModel.Abstractions;
using Gaming.ServiceModel.Authorization.Abstractions;
using Gaming.ServiceModel.ErrorFlow;
using Gaming.Tracing;
using Microsoft.IdentityModel.Tokens;
using Error = Gaming.IdentityProvider.Contracts.V2.Error;

namespace Gaming.IdentityProvider.Client.V2.Traceable;

/// <summary>Traces each call under the user whose data it concerns. Tokens are never recorded.</summary>
public abstract class TraceableBase(object contract, Func<Task<UserId>> originatorProvider) : IDisposable
{
    /// <summary>
    /// Disposes the wrapped object too when that implements IDisposable, so whoever hands an object
    /// to a wrapper must not go on using it after the wrapper is disposed.
    /// </summary>
    public void Dispose()
    {
        (contract as IDisposable)?.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// The compiler fills callerMemberName with the name of the method that calls TraceAsync, for
    /// example GetRoleAsync. Forwarders must therefore call it directly; a helper in between would
    /// put its own name in the trace. The span type is TraceableBase for every derived wrapper,
    /// which leaves the member name to tell calls apart. Without a resultSelector no result value
    /// is recorded.
    /// </summary>
    protected Task<ServiceResult<T, Error>> TraceAsync<T>(UserId? userId, object args, Func<Task<ServiceResult<T, Error>>> func, Func<T, object>? resultSelector = null, [CallerMemberName] string callerMemberName = "") =>
        TracedCall.RunAsync(typeof(TraceableBase), userId, args, originatorProvider, func, resultSelector,
            error => Log.Warning(error.Details, callerMemberName).Set("errorType", error.Type.ToString()), callerMemberName);
}

/// <summary>
/// The same object goes to the base, which keeps it as a plain object for disposal, and stays here
/// under its contract type for the calls.
/// </summary>
public sealed class TraceableIdentityProvider(IIdentityProvider identityProvider, Func<Task<UserId>> originatorProvider) : TraceableBase(identityProvider, originatorProvider), IIdentityProvider
{
    /// <summary>
    /// No user is known before authentication, so null is passed and the span gets no user. The
    /// access token is left out of the arguments, and the returned string isn't recorded because
    /// there is no resultSelector.
    /// </summary>
    public Task<ServiceResult<string, Error>> AuthenticateAsync(string accessOrigin, string? accessToken) =>
        TraceAsync(null, new { accessOrigin }, () => identityProvider.AuthenticateAsync(accessOrigin, accessToken));

    public Task<ServiceResult<Unit, Error>> AssignAccountAsync(UserId userId, string accessOrigin, string accessToken, bool force) =>
        TraceAsync(userId, new { accessOrigin, force }, () => identityProvider.AssignAccountAsync(userId, accessOrigin, accessToken, force));

    public Task<ServiceResult<Unit, Error>> UnassignAccountAsync(UserId userId, string accessOrigin) =>
        TraceAsync(userId, new { accessOrigin }, () => identityProvider.UnassignAccountAsync(userId, accessOrigin));
}

/// <summary>
/// Calls about roles and contracts as such pass null as the user. Those about one user's roles or
/// permissions pass userId, which TracedCall sets on the span unless it is UserId.Empty.
/// </summary>
public sealed class TraceableAccessManager(IAccessManager accessManager, Func<Task<UserId>> originatorProvider) : TraceableBase(accessManager, originatorProvider), IAccessManager
{
    public Task<ServiceResult<IReadOnlyCollection<string>, Error>> ListContractIdsAsync(PagingParameters? pagingParameters) =>
        TraceAsync(null, new { }, () => accessManager.ListContractIdsAsync(pagingParameters));

    public Task<ServiceResult<Contract, Error>> GetContractAsync(string contractId) =>
        TraceAsync(null, new { }, () => accessManager.GetContractAsync(contractId));

    public Task<ServiceResult<IReadOnlyCollection<Contract>, Error>> GetContractsAsync(PagingParameters? pagingParameters) =>
        TraceAsync(null, new { }, () => accessManager.GetContractsAsync(pagingParameters));

    public Task<ServiceResult<Unit, Error>> RegisterRoleAsync(string roleName, bool isDefault, bool isContract) =>
        TraceAsync(null, new { roleName, isDefault, isContract }, () => accessManager.RegisterRoleAsync(roleName, isDefault, isContract));

    public Task<ServiceResult<Unit, Error>> DeleteRoleAsync(string roleName) =>
        TraceAsync(null, new { roleName }, () => accessManager.DeleteRoleAsync(roleName));

    public Task<ServiceResult<IReadOnlyCollection<string>, Error>> ListRoleNamesAsync(PagingParameters? pagingParameters) =>
        TraceAsync(null, new { }, () => accessManager.ListRoleNamesAsync(pagingParameters));

    public Task<ServiceResult<Role, Error>> GetRoleAsync(string roleName) =>
        TraceAsync(null, new { }, () => accessManager.GetRoleAsync(roleName));

    public Task<ServiceResult<IReadOnlyCollection<Role>, Error>> GetRolesAsync(PagingParameters pagingParameters) =>
        TraceAsync(null, new { }, () => accessManager.GetRolesAsync(pagingParameters));

    public Task<ServiceResult<Unit, Error>> AddPermissionToRoleAsync(string roleName, Permission permission) =>
        TraceAsync(null, new { roleName, permission }, () => accessManager.AddPermissionToRoleAsync(roleName, permission));

    public Task<ServiceResult<Unit, Error>> RemovePermissionFromRoleAsync(string roleName, string operationId) =>
        TraceAsync(null, new { roleName, operationId }, () => accessManager.RemovePermissionFromRoleAsync(roleName, operationId));

    public Task<ServiceResult<IReadOnlyCollection<string>, Error>> GetUserRoleNamesAsync(UserId userId) =>
        TraceAsync(userId, new { }, () => accessManager.GetUserRoleNamesAsync(userId));

    public Task<ServiceResult<IReadOnlyCollection<Permission>, Error>> GetUserPermissionsAsync(UserId userId) =>
        TraceAsync(userId, new { }, () => accessManager.GetUserPermissionsAsync(userId));

    public Task<ServiceResult<Unit, Error>> AssignRoleAsync(UserId userId, string roleName) =>
        TraceAsync(userId, new { roleName }, () => accessManager.AssignRoleAsync(userId, roleName));

    public Task<ServiceResult<Unit, Error>> RemoveRoleAsync(UserId userId, string roleName) =>
        TraceAsync(userId, new { roleName }, () => accessManager.RemoveRoleAsync(userId, roleName));
}

public sealed class TraceableAttributeManager(IAttributeManager attributeManager, Func<Task<UserId>> originatorProvider) : TraceableBase(attributeManager, originatorProvider), IAttributeManager
{
    /// <summary>
    /// The value is recorded here as well as the attribute name, unlike in GetUserAttributesAsync.
    /// </summary>
    public Task<ServiceResult<Unit, Error>> AddAttributeValueAsync(UserId userId, string attribute, string value) =>
        TraceAsync(userId, new { attribute, value }, () => attributeManager.AddAttributeValueAsync(userId, attribute, value));

    public Task<ServiceResult<Unit, Error>> RemoveAttributeValueAsync(UserId userId, string attribute, string value) =>
        TraceAsync(userId, new { attribute, value }, () => attributeManager.RemoveAttributeValueAsync(userId, attribute, value));

    /// <summary>
    /// Puts the attribute names on the span without their values: a result that maps "level" to "1"
    /// and "2" is recorded as "level". The caller still gets the full dictionary.
    /// </summary>
    public Task<ServiceResult<IReadOnlyDictionary<string, HashSet<string>>, Error>> GetUserAttributesAsync(UserId userId) =>
        TraceAsync(userId, new { }, () => attributeManager.GetUserAttributesAsync(userId), found => found.Keys);
}

public sealed class TraceableScopeManager(IScopeManager scopeManager, Func<Task<UserId>> originatorProvider) : TraceableBase(scopeManager, originatorProvider), IScopeManager
{
    public Task<ServiceResult<Unit, Error>> AddScopeValueAsync(UserId userId, string scope, string value) =>
        TraceAsync(userId, new { scope, value }, () => scopeManager.AddScopeValueAsync(userId, scope, value));

    public Task<ServiceResult<Unit, Error>> SetScopeValueAsync(UserId userId, string scope, string value) =>
        TraceAsync(userId, new { scope, value }, () => scopeManager.SetScopeValueAsync(userId, scope, value));

    public Task<ServiceResult<Unit, Error>> RemoveScopeValueAsync(UserId userId, string scope, string value) =>
        TraceAsync(userId, new { scope, value }, () => scopeManager.RemoveScopeValueAsync(userId, scope, value));

    public Task<ServiceResult<Unit, Error>> ClearScopeValuesAsync(UserId userId, string scope) =>
        TraceAsync(userId, new { scope }, () => scopeManager.ClearScopeValuesAsync(userId, scope));

    /// <summary>
    /// The selector runs after a successful call with a non-null value and records the scope names,
    /// not the values under them.
    /// </summary>
    public Task<ServiceResult<IReadOnlyDictionary<string, HashSet<string>>, Error>> GetUserScopesAsync(UserId userId) =>
        TraceAsync(userId, new { }, () => scopeManager.GetUserScopesAsync(userId), found => found.Keys);
}

public sealed class TraceableServiceRegistry(IServiceRegistry serviceRegistry, Func<Task<UserId>> originatorProvider) : TraceableBase(serviceRegistry, originatorProvider), IServiceRegistry
{
    /// <summary>
    /// Records a reduced view of the service: its name and, for each contract, the id, owned
    /// attributes and operation ids; requiredPermissions is left out. The view is created before
    /// TraceAsync starts, so a null service throws here, outside the trace, while the Select
    /// sequences run when something enumerates them.
    /// </summary>
    public Task<ServiceResult<string, Error>> RegisterServiceAsync(Service service, IReadOnlyCollection<Permission> requiredPermissions) =>
        TraceAsync(null, new
        {
            name = service.Name,
            contracts = service.Contracts.Select(contract => new { id = contract.Id, ownedAttributes = contract.OwnedAttributes, operationIds = contract.Operations.Select(operation => operation.Id) }),
        }, () => serviceRegistry.RegisterServiceAsync(service, requiredPermissions));

    public Task<ServiceResult<Unit, Error>> RemoveServiceAsync(string serviceName) =>
        TraceAsync(null, new { serviceName }, () => serviceRegistry.RemoveServiceAsync(serviceName));
}

public sealed class TraceableIdentityParametersProvider(IIdentityParametersProvider provider) : IIdentityParametersProvider
{
    /// <summary>
    /// Read from the wrapped provider on each access, without a trace.
    /// </summary>
    public TokenValidationParameters Parameters => provider.Parameters;

    public async Task<JsonWebKeySet> GetJsonWebKeysAsync()
    {
        using var trace = Trace.Start();
        using var span = Span.For(this);
        // The await is needed: returning the task directly would close the span and trace before
        // the request had ended, and a later failure would slip past the catch.
        try { return await provider.GetJsonWebKeysAsync().ConfigureAwait(false); }
        catch (Exception ex)
        {
            Log.Error(ex);
            throw;
        }
    }
}
