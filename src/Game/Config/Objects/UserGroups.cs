namespace Qel.Vo.Configs;

static class UserGroups
{
    /// <summary>Splits a table's rows by user group. The remote value of the given name holds the player's group.</summary>
    internal static ConfigGroupStorage<T> ByUserGroup<T>(this T[] rows, string remoteName) where T : IGroupConfig
    {
        var groups = new ConfigGroupStorage<T>();
        groups.InitGroups(rows);
        groups.SetFirebaseParam(remoteName);
        return groups;
    }
}
