namespace Qel.Vo;

/// <summary>Art that can be loaded later, by its label.</summary>
public sealed class BundleInfo(string key, bool isLocal)
{
    public string Key { get; } = key;
    public bool IsLocal { get; } = isLocal;
}
