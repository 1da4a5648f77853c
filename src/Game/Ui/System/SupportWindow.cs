using Step = Qel.Vo.AnalyticLoadFlowEvent.Step;

namespace Qel.Vo.UI;

/// <summary>The form for reporting a problem. It is shown above everything else, even while the game starts.</summary>
public sealed partial class SupportWindow : Component, IFrame
{
    const int SummaryLength = 20;

    // Null once the report was sent or cancelled.
    UserReport? _userReport;
    ReportSendingPanel _sendingPanel = null!;

    public void Configurate(UserReportingController controller)
    {
        _sendingPanel = controller.SendingPanel;
        _sendReportButton.Click += () => Send().Forget();
        _closeButton.Click += CloseWindow;
    }

    public void OpenWindow(UserReport report)
    {
        TellStart(Step.SupportReportSendWindowOpened);
        _userReport = report;
        Object.Active = true;
        Run(_animation.AnimationIn());
    }

    public void CloseWindow()
    {
        if (_userReport == null) return;
        _userReport = null;
        StopRoutines();
        Run(Leave());
    }

    /// <summary>The first words of the text, as a title for lists.</summary>
    internal static string SummaryOf(string text) => text.Length < SummaryLength ? text : text[..SummaryLength] + "...";

    // Keeps the keyboard focus in the text field. Escape closes only this form.
    void IFrame.OnFrame()
    {
        if (Input.WentDown(ConsoleKey.Escape)) CloseWindow();
        else if (Input.Touches.IsEmpty) _inputField.IsFocused = true;
    }

    protected override void OnDisabled() => _inputField.Content = "";

    // Stays active during its animation, so that a second press does not reach the window below.
    IEnumerator<Wait> Leave()
    {
        yield return Wait.For(_animation.AnimationOut());
        Object.Active = false;
    }

    async Task Send()
    {
        if (_userReport is not { } report) return;
        TellStart(Step.SupportReportSendStart);
        report.Fields["Description"] = _inputField.Content;
        report.Summary = SummaryOf(_inputField.Content);
        _sendingPanel.StartSend();
        CloseWindow();
        var isSent = false;
        try { isSent = IUserReports.Service is { } service && await service.Send(report, progress => Log.Info($"Upload progress {progress}")); }
        catch (Exception e) { Log.Error(e); }
        Log.Info($"Report upload finished, status: {isSent}");
        _sendingPanel.CompleteSend(isSent);
        TellStart(isSent ? Step.SupportReportSended : Step.SupportReportSendFail);
    }

    // Counts players who ask for help before the game has started.
    static void TellStart(Step step)
    {
        if (!GameInitializationInstaller.IsGameStarted) new AnalyticLoadFlowEvent(step, false).Invoke();
    }
}
