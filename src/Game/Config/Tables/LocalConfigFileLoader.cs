namespace Qel.Vo.Configs;

/// <summary>Loads downloaded tables from the player's folder.</summary>
public sealed class LocalConfigFileLoader(string pathRoot) : ConfigFileLoaderBase(pathRoot)
{
    public const string FileFormat = "{0}.json";

    public override Task<string> LoadFile(string file) => Task.Run(() => File.ReadAllText(GetPath(file)));

    public override void RemoveFile(string fileName)
    {
        Log.Warning("File will be removed and updated from server");
        if (IsExist(fileName)) File.Delete(GetPath(fileName));
    }

    public override bool IsLoaderValid(string fileName) => IsExist(fileName);

    public string GetPath(string file) => Path.Combine(ApplicationWrapper.DataPath, PathRoot, string.Format(CultureInfo.InvariantCulture, FileFormat, file));

    public bool IsExist(string file) => File.Exists(GetPath(file));
}
