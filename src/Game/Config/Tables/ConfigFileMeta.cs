namespace Qel.Vo.Configs;

/// <summary>One file of a table during one load.</summary>
public sealed class ConfigFileMeta(string fileName, string overrideFirebaseParam)
{
    public string FileName { get; } = fileName;
    public ConfigFileLoaderBase? CurLoader { get; set; }

    /// <summary>The file that the remote configuration puts in its place.</summary>
    public ConfigFileMeta? OverrideFileMeta { get; } =
        overrideFirebaseParam != "" && FirebaseConfigs.TryGetConfig(overrideFirebaseParam, out var name) ? new(name.StringValue, "") : null;

    public int CurrentLocalVersion { get; set; } = -1;

    public Task LoadConfig() => Task.CompletedTask;

    public T[] GetParsedData<T>() => [];
}
