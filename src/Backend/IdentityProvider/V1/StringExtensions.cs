using System.Text.Json;

namespace Gaming.IdentityProvider.Client.V1;

/// <summary>Reads the payload of an identity token without checking its signature.</summary>
public static class StringExtensions
{
    static readonly JsonSerializerOptions Options = new() { PropertyNameCaseInsensitive = true };

    public sealed record TokenData(string? nameid, string? auth);

    public static TokenData ExtractTokenData(this string self)
    {
        var parts = self.Split('.');
        if (parts.Length < 2) throw new FormatException("An identity token has three parts.");
        var base64 = parts[1].Replace('-', '+').Replace('_', '/');
        var payload = Convert.FromBase64String(base64.PadRight((base64.Length + 3) / 4 * 4, '='));
        return JsonSerializer.Deserialize<TokenData>(payload, Options) ?? throw new FormatException("An identity token names its user in an object.");
    }

    public static string? ExtractNameIdentity(this string self) => self.ExtractTokenData().nameid;

    public static string? ExtractAccessOrigin(this string self) => self.ExtractTokenData().auth;

    /// <summary>Whether the text has the form of a token. Some networks answer requests with a login page instead.</summary>
    public static bool IsToken(this string self)
    {
        if (self.Split('.').Length != 3) return false;
        try { return self.ExtractTokenData() != null; }
        catch (Exception ex) when (ex is FormatException or JsonException) { return false; }
    }
}
