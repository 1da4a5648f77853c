namespace Qel.Vo.Configs;

/// <summary>A table's rows by user group; what a group lacks comes from the default one.</summary>
public sealed class ConfigGroupStorage<T> : IDisposable where T : IGroupConfig
{
    public const int DefaultGroupId = 0;

    public void InitGroups(IEnumerable<T> rows) { }

    public void SetFirebaseParam(string firebaseParam) { }

    public List<T> GetGroupConfigs(int groupId) => [];

    public List<T> GetGroupConfigsFirebase() => [];

    public void Dispose() { }
}
