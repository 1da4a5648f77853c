using System.Security.Cryptography;
using Gaming.IdentityProvider.Client.V1;
using Microsoft.IdentityModel.JsonWebTokens;
using Microsoft.IdentityModel.Tokens;

public sealed class TokenTests
{
    [Theory]
    [InlineData("Gaming", true, true)]
    [InlineData("Else", true, false)]
    [InlineData("Gaming", false, false)]
    public async Task Only_tokens_signed_by_the_service_for_the_game_are_accepted(string audience, bool itsKey, bool valid)
    {
        using var key = new RSACryptoServiceProvider(2048);
        using var other = new RSACryptoServiceProvider(2048);
        using var server = new LoopbackServer(_ => LoopbackServer.Answer(200, "text/plain", Base64UrlEncoder.Encode(key.ExportCspBlob(includePrivateParameters: false))));
        using var client = new IdentityProviderClient(server.Address);
        var token = new JsonWebTokenHandler().CreateToken(new SecurityTokenDescriptor
        {
            Issuer = "Gaming.IdentityProvider",
            Audience = audience,
            Claims = new Dictionary<string, object> { ["nameid"] = $"{Guid.Empty}" },
            SigningCredentials = new(new RsaSecurityKey(itsKey ? key : other), SecurityAlgorithms.RsaSha256),
        });
        for (var i = 0; i < 2; i++)
        {
            if (valid) Assert.Equal($"{Guid.Empty}", (await client.DecodeIdTokenAsync(token)).FindFirst("nameid")!.Value);
            else await Assert.ThrowsAnyAsync<SecurityTokenException>(() => client.DecodeIdTokenAsync(token));
        }

        Assert.Single(server.Requests);
        Assert.Equal($"{Guid.Empty}", token.ExtractNameIdentity());
    }
}
