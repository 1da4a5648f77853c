using Engine;
using LocalServices.Reports;
using Qel.Vo;

namespace Gallery.Pages;

/// <summary>The form for messages to the makers, over the camp. Sent reports are in the data folder.</summary>
sealed class Help : PlacePage
{
    protected override async Task Play(SceneObject guide)
    {
        IUserReports.Service = new ReportFolder(Path.Combine(App.Folder, "reports"), "");
        guide.Add(new UserReportingController());
        await Wait.Seconds(1);
        UserReportingController.OpenSupportWindow();
    }
}
