namespace Qel.Vo.Utils;

/// <summary>Where the template or data asset of a class, or of one value of an enumeration, is listed.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field, Inherited = false)]
public sealed class PathAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}
