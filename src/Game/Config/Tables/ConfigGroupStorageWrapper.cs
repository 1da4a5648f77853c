namespace Qel.Vo.Configs;

/// <summary>Tells which user group the player is in.</summary>
public static class ConfigGroupStorageWrapper
{
    static bool _hasCheat;

    /// <summary>The group forced by a cheat, or -1.</summary>
    public static int CheatGroup { get; set; } = -1;

    public static int GetGroupForParam(string groupParam) => CheatGroup != -1 ? CheatGroup : (int)FirebaseConfigs.GetConfig(groupParam).LongValue;

    public static void CreateCheat()
    {
        if (_hasCheat) return;
        _hasCheat = true;
        CheatsWindow.AddChoice("Change user group", [0, 1, 2], group => $"{group}", group => CheatGroup = group, ActiveScene.None);
    }
}
