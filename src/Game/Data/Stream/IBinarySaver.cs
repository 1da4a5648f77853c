namespace Qel.Vo.Data;

/// <summary>Writes objects to save files and reads them.</summary>
public interface IBinarySaver
{
    bool TrySaveData(object data, string path);

    T? LoadData<T>(string path) where T : class;
}
