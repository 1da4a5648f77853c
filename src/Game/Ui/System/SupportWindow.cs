using Step = Qel.Vo.AnalyticLoadFlowEvent.Step;

namespace Qel.Vo.UI;

/// <summary>The form in which a player tells what went wrong. It stands over everything, also while the game starts.</summary>
public sealed partial class SupportWindow : Component, IFrame
{
    const int SummaryLength = 20;

    UserReport? _userReport;
    ReportSendingPanel _sendingPanel = null!;
    bool _isSendingNow;

    public void Configurate(UserReportingController controller)
    {
        _sendingPanel = controller.SendingPanel;
        _sendReportButton.Click += () => Send().Forget();
        _closeButton.Click += CloseWindow;
    }

    public void OpenWindow(UserReport report)
    {
        TellStart(Step.SupportReportSendWindowOpened);
        (_userReport, _isSendingNow) = (report, false);
        Object.Active = true;
        Run(_animation.AnimationIn());
    }

    public void CloseWindow()
    {
        Object.Active = false;
        _userReport = null;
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

    async Task Send()
    {
        if (_isSendingNow || _userReport is not { } report) return;
        TellStart(Step.SupportReportSendStart);
        _isSendingNow = true;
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
