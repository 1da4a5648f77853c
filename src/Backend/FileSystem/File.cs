namespace Gaming.Facade;

/// <summary>A file that was read, with what its reader made of it.</summary>
public sealed class File<T>(string name, T payload, DateTimeOffset lastModified)
{
    public string Name { get; } = name;

    public T Payload { get; } = payload;

    public DateTimeOffset LastModified { get; } = lastModified;
}
