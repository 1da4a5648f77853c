namespace Qel.Vo.Data;

[Serializable]
public sealed class SettingsModel : IPlayerModel
{
    public const string BatterySafeModeParam = "battery_save_mode_enabled";
    const int FirstFreeZone = 3;

    public bool MusicOn = true;
    public bool SoundOn = true;
    public bool IsChainMergeAwailable = true;
    public bool IsChainMergeAwailableCamp;
    public bool IsMergeStartingFrom5;
    public bool IsOverlapMerge;
    public bool IsBatterySaveMode = true;
    public bool DefaultBatterySafeMode = true;
    public bool TurnBatterySaveMode;
    public bool ShowBatterySaveModePopup;

    /// <summary>Whether the player can change how many things merge, and from where. In the first zones he has only enough eggs for merges of three.</summary>
    internal static bool CanChooseMerges => PlayerProfile.Instance.TutorialModel.IsOnboardingSkipped || PlayerProfile.Instance.CampModel.OpenedTileGroups.Contains(FirstFreeZone);

    public static bool CurDefaultBatterySafeModeState() => FirebaseConfigs.GetConfig(BatterySafeModeParam).BooleanValue;

    /// <summary>When the remote default for the battery saver changes, it replaces the player's choice once.</summary>
    public void Init(bool isNewCreatedObject)
    {
        var isDefault = CurDefaultBatterySafeModeState();
        if (isDefault != DefaultBatterySafeMode) IsBatterySaveMode = DefaultBatterySafeMode = isDefault;
    }

    public void Dispose() { }

    public bool CurLevelMergeChainAvailable() => GameLevelManager.IsCampOrInGameActivity() ? IsChainMergeAwailableCamp : IsChainMergeAwailable;
}
