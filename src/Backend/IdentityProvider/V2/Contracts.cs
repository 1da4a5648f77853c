using Gaming.Contracts.Annotations;
using Gaming.FunctionalExtensions;
using Gaming.IdentityProvider.Contracts.V2.Events;
using Gaming.ServiceModel.Abstractions;
using Gaming.ServiceModel.Authorization.Abstractions;
using Gaming.ServiceModel.ErrorFlow;
using Microsoft.IdentityModel.Tokens;

namespace Gaming.IdentityProvider.Contracts.V2;

[Contract]
public interface IIdentityProvider
{
    [AllowAnonymous]
    Task<ServiceResult<string, Error>> AuthenticateAsync(string accessOrigin, string? accessToken);

    Task<ServiceResult<Unit, Error>> AssignAccountAsync([Scope] UserId userId, string accessOrigin, string accessToken, bool force);

    Task<ServiceResult<Unit, Error>> UnassignAccountAsync([Scope] UserId userId, string accessOrigin);
}

[Contract]
public interface IAccessManager
{
    Task<ServiceResult<IReadOnlyCollection<string>, Error>> ListContractIdsAsync(PagingParameters? pagingParameters);

    Task<ServiceResult<Contract, Error>> GetContractAsync(string contractId);

    Task<ServiceResult<IReadOnlyCollection<Contract>, Error>> GetContractsAsync(PagingParameters? pagingParameters);

    Task<ServiceResult<Unit, Error>> RegisterRoleAsync(string roleName, bool isDefault, bool isContract);

    Task<ServiceResult<Unit, Error>> DeleteRoleAsync(string roleName);

    Task<ServiceResult<IReadOnlyCollection<string>, Error>> ListRoleNamesAsync(PagingParameters? pagingParameters);

    Task<ServiceResult<Role, Error>> GetRoleAsync(string roleName);

    Task<ServiceResult<IReadOnlyCollection<Role>, Error>> GetRolesAsync(PagingParameters pagingParameters);

    Task<ServiceResult<Unit, Error>> AddPermissionToRoleAsync(string roleName, Permission permission);

    Task<ServiceResult<Unit, Error>> RemovePermissionFromRoleAsync(string roleName, string operationId);

    Task<ServiceResult<IReadOnlyCollection<string>, Error>> GetUserRoleNamesAsync([Scope] UserId userId);

    Task<ServiceResult<IReadOnlyCollection<Permission>, Error>> GetUserPermissionsAsync([Scope] UserId userId);

    [NotAccessibleByDefault]
    Task<ServiceResult<Unit, Error>> AssignRoleAsync([Scope] UserId userId, string roleName);

    [NotAccessibleByDefault]
    Task<ServiceResult<Unit, Error>> RemoveRoleAsync([Scope] UserId userId, string roleName);
}

[Contract]
[OwnedAttributes(AttributeConstants.OwnedAttributes)]
public interface IAttributeManager
{
    [NotAccessibleByDefault]
    Task<ServiceResult<Unit, Error>> AddAttributeValueAsync([Scope] UserId userId, [Attribute(AttributeConstants.OwnedAttributes)] string attribute, string value);

    [NotAccessibleByDefault]
    Task<ServiceResult<Unit, Error>> RemoveAttributeValueAsync([Scope] UserId userId, [Attribute(AttributeConstants.OwnedAttributes)] string attribute, string value);

    Task<ServiceResult<IReadOnlyDictionary<string, HashSet<string>>, Error>> GetUserAttributesAsync([Scope] UserId userId);
}

[Contract]
[OwnedAttributes(AttributeConstants.OwnedScopes)]
public interface IScopeManager
{
    [NotAccessibleByDefault]
    Task<ServiceResult<Unit, Error>> AddScopeValueAsync([Scope] UserId userId, [Attribute(AttributeConstants.OwnedScopes)] string scope, string value);

    [NotAccessibleByDefault]
    Task<ServiceResult<Unit, Error>> SetScopeValueAsync([Scope] UserId userId, [Attribute(AttributeConstants.OwnedScopes)] string scope, string value);

    [NotAccessibleByDefault]
    Task<ServiceResult<Unit, Error>> RemoveScopeValueAsync([Scope] UserId userId, [Attribute(AttributeConstants.OwnedScopes)] string scope, string value);

    [NotAccessibleByDefault]
    Task<ServiceResult<Unit, Error>> ClearScopeValuesAsync([Scope] UserId userId, [Attribute(AttributeConstants.OwnedScopes)] string scope);

    Task<ServiceResult<IReadOnlyDictionary<string, HashSet<string>>, Error>> GetUserScopesAsync([Scope] UserId userId);
}

[Contract]
public interface IServiceRegistry
{
    Task<ServiceResult<string, Error>> RegisterServiceAsync(Service service, IReadOnlyCollection<Permission> requiredPermissions);

    Task<ServiceResult<Unit, Error>> RemoveServiceAsync(string serviceName);
}

[Contract]
public interface IIdentityEventProvider
{
    [NotAccessibleByDefault]
    Task<ServiceResult<IReadOnlyList<IdentityEvent>, Error>> GetEventsAsync(GetEventsOptions options);
}

/// <summary>Rules for validating the tokens of the service.</summary>
public interface IIdentityParametersProvider
{
    TokenValidationParameters Parameters { get; }

    Task<JsonWebKeySet> GetJsonWebKeysAsync();
}

public interface IUserIdAccessor
{
    UserId? UserId { get; }
}
