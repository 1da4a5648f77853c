namespace Qel.Vo;

partial class UserReportingController
{
    // A player who waits for a place can write too.
    const int OverLoadingScreens = 100;

    readonly SupportWindow _supportWindow = new();
    readonly ReportSendingPanel _sendingPanel = new();

    public UserReportingController() => Build(new SceneObject(new OverlayCanvasSortingOrder(SortOrderGroup.SceneLoading, OverLoadingScreens), [_supportWindow, _sendingPanel]));
}
