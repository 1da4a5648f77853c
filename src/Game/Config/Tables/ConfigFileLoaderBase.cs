namespace Qel.Vo.Configs;

/// <summary>A source of table files.</summary>
public abstract class ConfigFileLoaderBase(string pathRoot)
{
    public string PathRoot { get; } = pathRoot;

    public virtual Task<string> LoadFile(string file) => Task.FromResult("");

    public virtual void RemoveFile(string fileName) { }

    public virtual bool IsLoaderValid(string fileName) => true;
}
