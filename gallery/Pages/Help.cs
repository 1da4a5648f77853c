using Engine;
using LocalServices.Reports;
using Qel.Vo;

namespace Gallery.Pages;

/// <summary>A player writes to the makers: the form opens over the camp, and what is sent lies in the data folder.</summary>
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
