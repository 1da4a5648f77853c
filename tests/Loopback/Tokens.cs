using System.Text;

/// <summary>Makes identity tokens like those of the service, without a valid signature.</summary>
static class Tokens
{
    public static string For(Guid user, string origin) => $"eyJhbGciOiJub25lIn0.{Convert.ToBase64String(Encoding.UTF8.GetBytes($$"""{"nameid":"{{user}}","auth":"{{origin}}"}""")).TrimEnd('=').Replace('+', '-').Replace('/', '_')}.{Guid.NewGuid():N}";
}
