using System.Security.Cryptography;

namespace Qel.Vo;

/// <summary>Keeps what could not be read in files of their own, so that somebody may still mend it.</summary>
static class DamagedData
{
    /// <returns>The name of the file. The same bytes are kept once.</returns>
    internal static Task<string> Keep(string what, byte[] bytes) => Task.Run(() =>
    {
        var name = $"{what}.damaged-{Convert.ToHexString(SHA256.HashData(bytes))[..12]}";
        var path = Path.Combine(ApplicationWrapper.DataPath, name);
        if (!File.Exists(path)) WholeFile.Write(path, bytes);
        return name;
    });
}
