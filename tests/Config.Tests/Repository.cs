namespace Config.Tests;

/// <summary>The sources, for tests that read what people wrote.</summary>
static class Repository
{
    internal static string Folder { get; } = Find(AppContext.BaseDirectory);

    static string Find(string folder) => File.Exists(Path.Combine(folder, "Wrenfield.slnx")) ? folder : Find(Path.GetDirectoryName(folder)!);
}
