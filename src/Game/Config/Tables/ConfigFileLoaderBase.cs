namespace Qel.Vo.Configs;

/// <summary>Where the texts of tables come from.</summary>
public abstract class ConfigFileLoaderBase(string pathRoot)
{
    public string PathRoot { get; } = pathRoot;

    public virtual Task<string> LoadFile(string file) => Task.FromResult("");

    public virtual void RemoveFile(string fileName) { }

    public virtual bool IsLoaderValid(string fileName) => true;
}
