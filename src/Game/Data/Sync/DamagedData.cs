using System.Security.Cryptography;

namespace Qel.Vo;

/// <summary>Stores unreadable data in separate files, so that it can be repaired later.</summary>
static class DamagedData
{
    /// <returns>The name of the file. Equal data is stored only once.</returns>
    internal static Task<string> Keep(string what, byte[] bytes) => Task.Run(() =>
    {
        var name = $"{what}.damaged-{Convert.ToHexString(SHA256.HashData(bytes))[..12]}";
        var path = Path.Combine(ApplicationWrapper.DataPath, name);
        if (!File.Exists(path)) WholeFile.Write(path, bytes);
        return name;
    });
}
