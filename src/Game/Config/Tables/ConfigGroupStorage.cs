namespace Qel.Vo.Configs;

/// <summary>The rows of a table by user group. Items that a group lacks come from the default group.</summary>
public sealed class ConfigGroupStorage<T> : IDisposable where T : IGroupConfig
{
    public const int DefaultGroupId = 0;

    readonly OrderedDictionary<int, List<T>> _groups = [];
    string _firebaseParamName = "";

    public void InitGroups(IEnumerable<T> rows)
    {
        List<T> all = [.. rows];
        var items = new Dictionary<int, HashSet<int>>();
        foreach (var row in all)
        {
            if (_groups.TryAdd(row.UserGroup, [])) items[row.UserGroup] = [];
            items[row.UserGroup].Add(row.ItemId);
        }
        foreach (var row in all)
            foreach (var (group, list) in _groups)
                if (group == row.UserGroup || (row.UserGroup == DefaultGroupId && !items[group].Contains(row.ItemId))) list.Add(row);
    }

    public void SetFirebaseParam(string firebaseParam) => _firebaseParamName = firebaseParam;

    /// <summary>Returns the same list with every call, until the table is filled again.</summary>
    public List<T> GetGroupConfigs(int groupId)
    {
        if (_groups.TryGetValue(groupId, out var rows) || _groups.TryGetValue(DefaultGroupId, out rows)) return rows;
        var error = $"Group {DefaultGroupId} not found firebase param {_firebaseParamName} will be used default";
        Log.Error(error);
        throw new KeyNotFoundException(error);
    }

    /// <summary>The rows for the player's user group.</summary>
    public List<T> GetGroupConfigsFirebase()
    {
        var group = DefaultGroupId;
        try { group = ConfigGroupStorageWrapper.GetGroupForParam(_firebaseParamName); }
        catch (Exception e) { Log.Error(new RethrowException(e, $"Param {_firebaseParamName}")); }
        return GetGroupConfigs(group);
    }

    public void Dispose() => _groups.Clear();
}
