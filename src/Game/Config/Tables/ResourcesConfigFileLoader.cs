namespace Qel.Vo.Configs;

/// <summary>Loads the tables that come with the game.</summary>
public sealed class ResourcesConfigFileLoader(string pathRoot) : ConfigFileLoaderBase(pathRoot)
{
    public override async Task<string> LoadFile(string file) => await Store.FindLater<string>(PathOf(file)) ?? "";

    public override void RemoveFile(string fileName) => Log.Error("File stored in resources have error please check file, or ignore if file missed");

    public override bool IsLoaderValid(string fileName) => Store.Has<string>(PathOf(fileName));

    string PathOf(string file) => $"{PathRoot}/{file}";
}
