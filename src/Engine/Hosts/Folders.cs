namespace Engine;

/// <summary>The system's folders for files of a player.</summary>
static class Folders
{
    /// <summary>On Linux XDG_DATA_HOME or ~/.local/share; else the system's own place for it.</summary>
    internal static string Data => In(Environment.SpecialFolder.LocalApplicationData);

    /// <summary>On Linux XDG_CACHE_HOME or ~/.cache.</summary>
    internal static string Cache
    {
        get
        {
            if (OperatingSystem.IsWindows()) return Path.Combine(Data, "Cache");
            if (OperatingSystem.IsMacOS()) return Path.Combine(In(Environment.SpecialFolder.UserProfile, "Library", "Caches"));
            var given = Environment.GetEnvironmentVariable("XDG_CACHE_HOME");
            return Path.IsPathRooted(given) ? Path.Combine(given, Program) : In(Environment.SpecialFolder.UserProfile, ".cache");
        }
    }

    static string Program => AppDomain.CurrentDomain.FriendlyName;

    internal static string Make(string path)
    {
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(path);
        else Directory.CreateDirectory(path, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        return path;
    }

    /// <summary>Uses a folder beside the player's files when the system's cache folder belongs to another user.</summary>
    internal static string MakeCache()
    {
        try { return Make(Cache); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return Make(Path.Combine(App.Folder, "cache")); }
    }

    static string In(Environment.SpecialFolder place, params ReadOnlySpan<string> below) =>
        Path.Combine([Environment.GetFolderPath(place, Environment.SpecialFolderOption.DoNotVerify), .. below, Program]);
}
