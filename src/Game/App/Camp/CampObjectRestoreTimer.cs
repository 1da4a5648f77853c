namespace Qel.Vo;

/// <summary>Says over a thing of the camp when it has something for the player again.</summary>
public sealed partial class CampObjectRestoreTimer : Component
{
    Text _title, _time;

    public void SetTitle(string titleKey) => _title.Content = LocalizationManager.Instance.Translate(titleKey);

    /// <summary>Seconds that are left.</summary>
    public void UpdateTimer(int timestamp) => _time.Content = TimeController.SecondsToHMSString(timestamp, TimeController.TimeFormat.DependsOnTimeClamped);
}
