namespace Gaming.Facade;

/// <summary>The content of a file as its reader has parsed it.</summary>
public sealed class File<T>(string name, T payload, DateTimeOffset lastModified)
{
    public string Name { get; } = name;

    public T Payload { get; } = payload;

    public DateTimeOffset LastModified { get; } = lastModified;
}
