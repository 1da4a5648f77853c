namespace Qel.Vo;

/// <summary>Lets players report a problem from anywhere in the game. The report includes their save and a screenshot.</summary>
public sealed partial class UserReportingController : Component
{
    const int PictureSide = 512;

    static UserReportingController? _instance;

    public ReportSendingPanel SendingPanel => _sendingPanel;

    public static void OpenSupportWindow()
    {
        if (_instance.IsAlive() && !_instance._supportWindow.Object.Active) _instance.Open().Forget();
    }

    protected override void OnStarted()
    {
        _supportWindow.Configurate(this);
        _instance = this;
    }

    async Task Open()
    {
        // Takes the screenshot before the form covers the screen.
        await Wait.EndOfFrame;
        _supportWindow.OpenWindow(Create(Screen.Capture(PictureSide)));
    }

    static UserReport Create(byte[] picture)
    {
        if (IUserReports.Service == null) Log.Warning("The report service has not been configured");
        var report = new UserReport { Attachments = { new("screenshot", "screenshot.png", "image/png", picture) } };
        AddSave(report);
        if (LogHistory.History is not "" and var log) report.Attachments.Add(new("log", "log.txt", "text/plain", System.Text.Encoding.UTF8.GetBytes(log)));
        var (platform, version) = (Computer.Platform, ApplicationWrapper.VersionString);
        foreach (var (name, value) in ((string, string)[])
                 [("Platform", platform), ("Version", version), ("System", Computer.System), ("Processor", Computer.Processor), ("Player Id", RemoteSaveManager.Instance?.UserId ?? "")])
            report.DeviceMetadata[name] = value;
        report.Dimensions["Platform.Version"] = $"{platform}.{version}";
        return report;
    }

    static void AddSave(UserReport report)
    {
        if (PlayerProfile.Instance != null && RemoteSaveManager.Instance?.RemoteSaveData is { } save)
            report.Attachments.Add(new("user_data", "user_data.data", "application/octet-stream", new BinarySaverBytes().SaveData(save)));
        else report.Events.Add("Player profile is not initialized");
    }
}
