using System.Text.Json.Serialization;

namespace Qel.Vo.Data;

/// <summary>What belongs to this machine rather than to the player. Names and order are a file format.</summary>
public sealed class DevicePrefsData
{
    public Language ChoosenLanguage { get; set; } = Language.Undefined;

    [JsonObjectCreationHandling(JsonObjectCreationHandling.Populate)]
    public List<int> PushNotifications { get; } = [];

    public long PauseTimeStamp { get; set; }
    public long PauseTimeStampMinigames { get; set; }
}
