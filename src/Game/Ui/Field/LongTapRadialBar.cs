namespace Qel.Vo;

/// <summary>Goes round while something is held down.</summary>
public sealed partial class LongTapRadialBar : RadialBarBase
{
    const float DefaultProgressMaxValue = 1, DefaultProgressCurValue = 0;

    Routine? _showProgressRoutine;

    /// <summary>The place is a pixel of the screen; a short tap shows nothing.</summary>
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

    /// <summary>The second number is what is still left.</summary>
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
