namespace Qel.Vo;

partial class UserReportingController
{
    // Shown above loading screens, so that players can also report a place that does not load.
    const int OverLoadingScreens = 100;

    readonly SupportWindow _supportWindow = new();
    readonly ReportSendingPanel _sendingPanel = new();

    public UserReportingController() => Build(new SceneObject(new OverlayCanvasSortingOrder(SortOrderGroup.SceneLoading, OverLoadingScreens), [_supportWindow, _sendingPanel]));
}
