using Engine;

[assembly: AssemblyFixture(typeof(Tests.PlayerFolder))]

namespace Tests;

/// <summary>Holds what the game writes while a project's tests run. It would otherwise lie among the developer's own files, and the next run would read it.</summary>
public sealed class PlayerFolder : IDisposable
{
    readonly string _folder = App.Folder = Directory.CreateTempSubdirectory("wrenfield").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
