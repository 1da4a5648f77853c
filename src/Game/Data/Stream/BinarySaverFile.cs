namespace Qel.Vo.Data;

public sealed class BinarySaverFile : IBinarySaver
{
    public bool TrySaveData(object data, string path)
    {
        try
        {
            using var file = new FileStream(path, FileMode.Create);
            file.Write(SavedGraphWriter.Write(data));
            file.Flush(flushToDisk: true);
            return true;
        }
        catch (Exception ex)
        {
            Log.Error(ex);
            return false;
        }
    }

    public T? LoadData<T>(string path) where T : class
    {
        var bytes = File.ReadAllBytes(path);
        object read;
        try { read = SavedGraphReader.Read(bytes); }
        catch (Exception ex)
        {
            Log.Error(ex);
            return null;
        }
        return (T)read;
    }
}
