namespace Qel.Vo.Data;

/// <summary>What belongs to this machine rather than to the player.</summary>
public sealed class DevicePrefsData
{
    public Language ChoosenLanguage { get; set; } = Language.Undefined;
    public List<int> PushNotifications { get; } = [];
    public long PauseTimeStamp { get; set; }
    public long PauseTimeStampMinigames { get; set; }
}
