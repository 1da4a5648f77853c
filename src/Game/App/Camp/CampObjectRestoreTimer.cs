namespace Qel.Vo;

/// <summary>Shows above an object of the camp how long its next reward takes.</summary>
public sealed partial class CampObjectRestoreTimer : Component
{
    Text _title, _time;

    public void SetTitle(string titleKey) => _title.Content = LocalizationManager.Instance.Translate(titleKey);

    /// <summary>Takes the remaining seconds.</summary>
    public void UpdateTimer(int timestamp) => _time.Content = TimeController.SecondsToHMSString(timestamp, TimeController.TimeFormat.DependsOnTimeClamped);
}
