namespace Qel.Vo.Data;

/// <summary>Saved objects to bytes and back.</summary>
public sealed class BinarySaverBytes
{
    public bool LoggingEnabled { get; set; }

    public static string? ComputeHash(byte[]? bytes) => default;

    public byte[] SaveData(object graph) => [];

    public Task<byte[]?> SaveDataAsync(object graph) => Task.FromResult<byte[]?>(default);

    public Task<T?> LoadData<T>(byte[]? bytes) where T : class => Task.FromResult<T?>(default);
}
