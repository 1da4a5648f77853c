using Gaming.IdentityProvider.Contracts.V2;
using Microsoft.IdentityModel.Tokens;

namespace Gaming.IdentityProvider.Client;

/// <summary>Rules for valid tokens: issued by this service, for this game.</summary>
static class TokenRules
{
    internal static TokenValidationParameters Create() => new()
    {
        RequireSignedTokens = true,
        ValidAlgorithms = [Constants.Algorithm],
        ValidateIssuer = true,
        ValidIssuer = Constants.Issuer,
        ValidateAudience = true,
        ValidAudience = Constants.Audience,
        RequireAudience = true,
        ValidateLifetime = true,
        RequireExpirationTime = false,
        ValidateIssuerSigningKey = true,
        ValidateTokenReplay = true,
        ValidateActor = false,
    };
}
