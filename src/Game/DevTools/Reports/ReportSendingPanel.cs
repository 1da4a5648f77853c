namespace Qel.Vo;

/// <summary>Shows whether a report is being sent, has been sent or has failed.</summary>
public sealed partial class ReportSendingPanel : Component
{
    const int MostDots = 3;

    internal float _dotAnimationDuration = .4f, _closeSecondsDelay = 3;
    Routine? _sendingRoutine;

    public void StartSend()
    {
        if (_sendingRoutine != null)
        {
            Log.Error("Report already sending");
            return;
        }
        Object.Active = true;
        StopRoutines();
        _sendingRoutine = Run(ShowDots(LocalizationManager.Instance.Translate("[user_report_sending]")));
    }

    public void CompleteSend(bool isComplete)
    {
        _sendingRoutine?.Stop();
        _sendingRoutine = null;
        _label.Content = LocalizationManager.Instance.Translate(isComplete ? "[user_report_sending_complete]" : "[user_report_sending_fail]");
        Run(CloseLater());
    }

    /// <summary>Does nothing while a report is being sent.</summary>
    public void Close()
    {
        if (_sendingRoutine == null) Object.Active = false;
    }

    protected override void OnCreated() => _closeButton.Click += Close;

    IEnumerator<Wait> ShowDots(string text)
    {
        for (var dots = 0; ; dots = dots == MostDots ? 0 : dots + 1)
        {
            _label.Content = text + new string('.', dots);
            yield return Wait.RealSeconds(_dotAnimationDuration);
        }
    }

    IEnumerator<Wait> CloseLater()
    {
        yield return Wait.RealSeconds(_closeSecondsDelay);
        Close();
    }
}
