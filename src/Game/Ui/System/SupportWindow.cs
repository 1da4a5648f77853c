using Step = Qel.Vo.AnalyticLoadFlowEvent.Step;

namespace Qel.Vo.UI;

/// <summary>The form in which a player tells what went wrong. It stands over everything, also while the game starts.</summary>
public sealed partial class SupportWindow : Component, IFrame
{
    const int SummaryLength = 20;

    // None as soon as it was sent or given up.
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

    /// <summary>The first words, for a list.</summary>
    internal static string SummaryOf(string text) => text.Length < SummaryLength ? text : text[..SummaryLength] + "...";

    // The keys are always its own, so that Escape closes nothing below it.
    void IFrame.OnFrame()
    {
        if (Input.WentDown(ConsoleKey.Escape)) CloseWindow();
        else if (Input.Touches.IsEmpty) _inputField.IsFocused = true;
    }

    protected override void OnDisabled() => _inputField.Content = "";

    // Until it has gone it keeps a second press from what lies below.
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

    // How many players are stuck before they have seen the game.
    static void TellStart(Step step)
    {
        if (!GameInitializationInstaller.IsGameStarted) new AnalyticLoadFlowEvent(step, false).Invoke();
    }
}
