namespace Qel.Vo.Utils;

/// <summary>The path at which the template or data asset of a class or enum value is listed in the Store.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field, Inherited = false)]
public sealed class PathAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}
