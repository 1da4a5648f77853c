using System.Security.Claims;
using Gaming.ServiceModel.ErrorFlow;
using Microsoft.IdentityModel.JsonWebTokens;

namespace Gaming.IdentityProvider.Contracts.V2;

public static class IdentityParametersProviderExtensions
{
    static readonly JsonWebTokenHandler Handler = new();

    /// <summary>Validates a token and returns its claims, or the reason why it is not valid.</summary>
    public static async Task<ServiceResult<ClaimsPrincipal, string>> DecodeTokenAsync(this IIdentityParametersProvider provider, string idToken)
    {
        try
        {
            var keys = await provider.GetJsonWebKeysAsync().ConfigureAwait(false);
            var rules = provider.Parameters.Clone();
            rules.IssuerSigningKeys = keys.GetSigningKeys();
            var result = await Handler.ValidateTokenAsync(idToken, rules).ConfigureAwait(false);
            return result.IsValid ? new ClaimsPrincipal(result.ClaimsIdentity) : result.Exception.Message;
        }
        catch (Exception ex) { return ex.Message; }
    }

    public static async Task<ServiceResult<UserId, string>> GetUserIdAsync(this IIdentityParametersProvider provider, string idToken)
    {
        var decoded = await provider.DecodeTokenAsync(idToken).ConfigureAwait(false);
        if (!decoded.IsSuccess) return decoded.Error;
        if ((decoded.Value!.FindFirst(ClaimTypes.NameIdentifier) ?? decoded.Value.FindFirst("nameid"))?.Value is not { } id) return $"Missing 'nameid'/'{ClaimTypes.NameIdentifier}' claim.";
        return Guid.TryParse(id, out var user) ? new UserId(user) : $"{id} is not a valid guid.";
    }
}
