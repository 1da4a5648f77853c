namespace Qel.Vo;

public sealed class DevicePrefsSaveManager : BaseManager<DevicePrefsSaveManager>
{
    public DevicePrefsData PrefsData { get; set; } = new();

    public void Save() { }

    public void DeleteData() { }
}
