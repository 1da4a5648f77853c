using System.Text.Json;

namespace Qel.Vo;

/// <summary>Holds the settings of this machine, and saves them when the program goes into the background or ends.</summary>
public sealed class DevicePrefsSaveManager : BaseManager<DevicePrefsSaveManager>
{
    public const string LocalDataParam = "local_data_json";

    public DevicePrefsSaveManager()
    {
        AppLifecycleEventsHandler.OnPaused += OnPause;
        AppLifecycleEventsHandler.OnQuit += OnQuit;
    }

    public DevicePrefsData PrefsData { get; set; } = Load();

    public void Save() => Preferences.Set(LocalDataParam, JsonSerializer.Serialize(PrefsData));

    public void OnPause(bool isPaused)
    {
        if (isPaused) Save();
    }

    public void OnQuit() => Save();

    public void DeleteData()
    {
        Preferences.Remove(LocalDataParam);
        PrefsData = new();
    }

    public override void Clear()
    {
        AppLifecycleEventsHandler.OnPaused -= OnPause;
        AppLifecycleEventsHandler.OnQuit -= OnQuit;
    }

    static DevicePrefsData Load()
    {
        if (Preferences.Get(LocalDataParam) is not { } text) return new();
        try { return JsonSerializer.Deserialize<DevicePrefsData>(text) ?? new(); }
        catch (JsonException e)
        {
            Log.Warning($"Language and notifications of this machine begin anew, since they could not be read: {e.Message}");
            return new();
        }
    }
}
