using System.Security.Cryptography;

namespace Qel.Vo.Data;

/// <summary>Converts saved objects to bytes and back.</summary>
public sealed class BinarySaverBytes
{
    public bool LoggingEnabled { get; set; }

    public static string? ComputeHash(byte[]? bytes)
    {
        if (bytes != null) return Convert.ToHexString(MD5.HashData(bytes));
        Console.WriteLine("Hash has not been generated.");
        return null;
    }

    public byte[] SaveData(object graph)
    {
        var bytes = SavedGraphWriter.Write(graph);
        if (LoggingEnabled) LogCategory.Info($"Bytes serialized cout {bytes.Length} hash {ComputeHash(bytes)}", LogCategory.Category.SaveManager);
        return bytes;
    }

    /// <summary>Converts the objects before it returns, so that the game can change them while the bytes are written to disk.</summary>
    public Task<byte[]?> SaveDataAsync(object graph)
    {
        try { return Task.FromResult<byte[]?>(SaveData(graph)); }
        catch (Exception ex)
        {
            Log.Error(ex);
            return Task.FromResult<byte[]?>(null);
        }
    }

    public async Task<T?> LoadData<T>(byte[]? bytes) where T : class
    {
        if (bytes == null) return null;
        try { return await Task.Run(() => Load<T>(bytes)); }
        catch (Exception ex)
        {
            Log.Error(ex);
            return null;
        }
    }

    T Load<T>(byte[] bytes) where T : class
    {
        if (LoggingEnabled) LogCategory.Info($"Bytes deserialized cout {bytes.Length} hash {ComputeHash(bytes)}", LogCategory.Category.SaveManager);
        var root = SavedGraphReader.Read(bytes);
        return root as T ?? throw new InvalidDataException($"The save holds {root.GetType().Name} instead of {typeof(T).Name}.");
    }
}
