using Step = Qel.Vo.AnalyticLoadFlowEvent.Step;

namespace Qel.Vo.UI;

/// <summary>The form for reporting a problem. It is shown above everything else, even while the game starts.</summary>
public sealed partial class SupportWindow : Component, IFrame
{
    const int SummaryLength = 20;

    // Null once the report was sent or cancelled.
    UserReport? _userReport;
    ReportSendingPanel _sendingPanel = null!;
    string _unsent = "";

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
        ShowUnsent();
        Object.Active = true;
        Run(_animation.AnimationIn());
    }

    public void CloseWindow()
    {
        if (_userReport == null) return;
        if (_unsent != "") _unsent = _inputField.Content;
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

    // Text that could not be sent is there again when the form opens, and the form says why.
    void ShowUnsent() => (_inputField.Content, _failure.Object.Active) = (_unsent, _unsent != "");

    // Keeps the text together with what the player has written since.
    void KeepUnsent(string text)
    {
        _unsent = $"{text}\n{(_userReport == null ? _unsent : _inputField.Content)}".TrimEnd();
        if (_userReport != null) ShowUnsent();
    }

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
        var text = _inputField.Content;
        report.Fields["Description"] = text;
        report.Summary = SummaryOf(text);
        _sendingPanel.StartSend();
        _unsent = "";
        CloseWindow();
        var isSent = false;
        try { isSent = IUserReports.Service is { } service && await service.Send(report, progress => Log.Info($"Upload progress {progress}")); }
        catch (Exception e) { Log.Error(e); }
        Log.Info($"Report upload finished, status: {isSent}");
        if (!isSent) KeepUnsent(text);
        _sendingPanel.CompleteSend(isSent);
        TellStart(isSent ? Step.SupportReportSended : Step.SupportReportSendFail);
    }

    // Counts players who ask for help before the game has started.
    static void TellStart(Step step)
    {
        if (!GameInitializationInstaller.IsGameStarted) new AnalyticLoadFlowEvent(step, false).Invoke();
    }
}
