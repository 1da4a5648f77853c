namespace Qel.Vo;

/// <summary>A button that offers help when loading takes long.</summary>
public sealed class SupportButton : Component
{
    public const float SecondsToShow = 30;

    readonly ButtonWidget _supportButton = Button("[win_support_button]");
    Routine? _curRoutine;

    public SupportButton()
    {
        Build(Layers([_supportButton.Fill().Hidden()]).Size(130, 54));
        _supportButton.Click += () =>
        {
            OnClick?.Invoke();
            UserReportingController.OpenSupportWindow();
        };
    }

    public event Action? OnShow, OnClick;

    /// <summary>Starts the countdown until the button appears, unless one is running. Negative values mean the usual time.</summary>
    public void StartCount(float seconds)
    {
        if (_curRoutine is not { IsOver: false }) _curRoutine = Run(Count(seconds < 0 ? SecondsToShow : seconds));
    }

    public void StopCount() => _curRoutine?.Stop();

    public void Hide() => _supportButton.Object.Active = false;

    IEnumerator<Wait> Count(float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        OnShow?.Invoke();
        _supportButton.Object.Active = true;
    }
}
