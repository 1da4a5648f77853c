using System.Globalization;
using Gaming.Contracts.Annotations;

namespace Gaming.ConfigurationStorage.Contracts.V1;

public sealed record ClientVersion(Version Version, bool IsDeprecated);

/// <summary>The versions of the game that the services accept.</summary>
public sealed record ClientVersionRange(Version? Min, Version? Max);

[Contract]
public interface IConfigurationStorage
{
    [AllowAnonymous]
    Task<ClientVersionRange> GetValidClientVersionsAsync();

    [AllowAnonymous]
    Task RegisterClientVersionAsync(string adminAccessToken, Version version);

    [AllowAnonymous]
    Task DeprecateClientVersionAsync(string adminAccessToken, Version version);

    [AllowAnonymous]
    Task RestoreClientVersionAsync(string adminAccessToken, Version version);

    [AllowAnonymous]
    Task<IEnumerable<ClientVersion>> GetRegisteredVersionsAsync(string adminAccessToken, bool includeDeprecated = false);
}

public static class VersionExtensions
{
    public static string PadForVersion(this int number) => number.ToString("D5", CultureInfo.InvariantCulture);

    /// <summary>The version as a text that sorts in the right order.</summary>
    public static string Normalize(this Version version) =>
        string.Join(".", version.Major.PadForVersion(), version.Minor.PadForVersion(), version.Build.PadForVersion(), version.Revision.PadForVersion());
}
