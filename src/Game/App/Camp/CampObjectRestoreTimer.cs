namespace Qel.Vo;

/// <summary>Shows above an object of the camp how long its next reward takes.</summary>
public sealed partial class CampObjectRestoreTimer : Component
{
    const float PulseSeconds = .15f;

    Text _title, _time;

    public void SetTitle(string titleKey) => _title.Content = LocalizationManager.Instance.Translate(titleKey);

    /// <summary>Takes the remaining seconds.</summary>
    public void UpdateTimer(int timestamp) => _time.Content = TimeController.SecondsToHMSString(timestamp, TimeController.TimeFormat.DependsOnTimeClamped);

    /// <summary>Answers a press on the object while its reward is not there yet.</summary>
    internal void Pulse()
    {
        Tween.KillAll(_time);
        new Sequence(_time).Append(_time.ScaleTo(1.3f, PulseSeconds)).Append(_time.ScaleTo(1, PulseSeconds));
        GlobalEnums.OneShotSoundType.ButtonClick.Play();
    }
}
