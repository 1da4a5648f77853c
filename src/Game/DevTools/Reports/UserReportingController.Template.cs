namespace Qel.Vo;

partial class UserReportingController
{
    // A player who waits for a place can write too.
    const int OverLoadingScreens = 30100;

    readonly SupportWindow _supportWindow = new();
    readonly ReportSendingPanel _sendingPanel = new();

    public UserReportingController() => Build(new SceneObject(new Canvas { Order = OverLoadingScreens }, [_supportWindow, _sendingPanel]));
}
