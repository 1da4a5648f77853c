using System.Text.Json.Serialization;

namespace Qel.Vo.Data;

/// <summary>Settings of this machine, not of the player. Saved as JSON, so renaming a property loses its value.</summary>
public sealed class DevicePrefsData
{
    public Language ChoosenLanguage { get; set; } = Language.Undefined;

    [JsonObjectCreationHandling(JsonObjectCreationHandling.Populate)]
    public List<int> PushNotifications { get; } = [];

    public long PauseTimeStamp { get; set; }
    public long PauseTimeStampMinigames { get; set; }
}
