namespace Config.Tests;

/// <summary>The source folder, for tests that check source files.</summary>
static class Repository
{
    internal static string Folder { get; } = Find(AppContext.BaseDirectory);

    static string Find(string folder) => File.Exists(Path.Combine(folder, "Wrenfield.slnx")) ? folder : Find(Path.GetDirectoryName(folder)!);
}
