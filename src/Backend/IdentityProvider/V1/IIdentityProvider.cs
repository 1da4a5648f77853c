using System.Security.Claims;
using Microsoft.IdentityModel.Tokens;

namespace Gaming.IdentityProvider.Contracts.V1;

/// <summary>The older version of the identity service, which the game uses to sign in.</summary>
public interface IIdentityProvider
{
    TokenValidationParameters Parameters { get; }

    Task<string> AuthenticateAsync(string? accessToken, string accessOrigin);

    Task AssignAccountAsync(string idToken, string accessToken, string accessOrigin, bool force);

    Task<byte[]> GetPublicKeyCspAsync();

    Task<JsonWebKeySet> GetJsonWebKeysAsync();

    Task<ClaimsPrincipal> DecodeIdTokenAsync(string idToken);

    Task UnassignAccountAsync(string idToken, string accessOrigin);

    Task<string> AuthenticateAsAsync(string userId, string adminToken);

    Task RegisterPermissionsAsync(string idToken, PermissionSet permissions);

    Task RegisterRoleAsync(string idToken, string roleName);

    Task AssignPermissionAsync(string idToken, string roleName, string permissionName);

    Task DismissPermissionAsync(string idToken, string roleName, string permissionName);

    Task AssingRoleAsync(string idToken, string userId, string roleName);

    Task DismissRoleAsync(string idToken, string userId, string roleName);
}

public static class Constants
{
    public const string ISSUER = "Gaming.IdentityProvider";
    public const string AUDIENCE = "Gaming";
    public const string ALGORITHM = "RS256";
}

public sealed record Permission(string Name, string Pattern);

public sealed record PermissionSet(string Holder, IEnumerable<Permission> Permissions);

public sealed class AccountAlreadyAssignedException(string accessOrigin) : ArgumentException($"This {accessOrigin} account is already assigned.")
{
    public string AccessOrigin { get; } = accessOrigin;
}

public sealed class UnknownAccessOriginException(IEnumerable<string> existingOrigins, string requestedOrigin)
    : ArgumentOutOfRangeException("accessOrigin", requestedOrigin, $"Access origin {requestedOrigin} is not present.")
{
    public string RequestedOrigin { get; } = requestedOrigin;

    public IReadOnlyCollection<string> ExistingOrigins { get; } = [.. existingOrigins];

    public override string Message => $"Access origin {RequestedOrigin} is not present.";
}
