namespace Qel.Vo.Configs;

public static class ConfigGroupStorageWrapper
{
    /// <summary>The group that developer tools force; -1 for none.</summary>
    public static int CheatGroup { get; set; } = -1;

    public static int GetGroupForParam(string groupParam) => CheatGroup != -1 ? CheatGroup : (int)FirebaseConfigs.GetConfig(groupParam).LongValue;

    public static void CreateCheat() { }
}
