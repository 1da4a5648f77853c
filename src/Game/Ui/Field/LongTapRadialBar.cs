namespace Qel.Vo;

/// <summary>A ring that fills while an actor is held down.</summary>
public sealed partial class LongTapRadialBar : RadialBarBase
{
    const float DefaultProgressMaxValue = 1, DefaultProgressCurValue = 0;

    Routine? _showProgressRoutine;

    /// <summary>Shows the ring at a pixel of the screen. It appears after a delay, so that short taps do not show it.</summary>
    public void Show(Vector2 position, float progressBarYOffset, float delayTime)
    {
        Object.WorldPosition = new(position + new Vector2(0, progressBarYOffset * Screen.Scale), 0);
        _showProgressRoutine?.Stop();
        if (Object.IsAwake) _showProgressRoutine = Run(ShowLater(delayTime));
    }

    public void Hide()
    {
        _showProgressRoutine?.Stop();
        ResetProgressValues();
        _progressBarBack.Active = false;
    }

    public void ResetProgressValues() => SetProgress(DefaultProgressMaxValue, DefaultProgressCurValue);

    /// <summary>currentValue is the remaining time, so the ring fills as it falls.</summary>
    public void UpdateProgressValues(float maxValue, float currentValue) => SetProgress(maxValue, maxValue - currentValue);

    void SetProgress(float most, float value)
    {
        (MaxValue, CurrentValue) = (most, value);
        DisplayChanges(immediately: true);
    }

    IEnumerator<Wait> ShowLater(float seconds)
    {
        yield return Wait.Seconds(seconds);
        _progressBarBack.Active = true;
    }
}
