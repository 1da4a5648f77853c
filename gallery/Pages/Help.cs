using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using LocalServices.Reports;
using Qel.Vo;

namespace Gallery.Pages;

/// <summary>A player writes to the makers: the form opens over the camp, and what is sent lies in the data folder.</summary>
sealed class Help : Page
{
    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "gallery-cloud"));
        IUserReports.Service = new ReportFolder(Path.Combine(App.Folder, "reports"), "");
        var help = new UserReportingController();
        help.Object.Survives = true;
        return Words.Layers([new Settled(), new FieldHost(), help, new Guide()]);
    }

    sealed class Guide : Component
    {
        protected override void OnCreated() => Object.Survives = true;

        protected override void OnStarted() => Run(Lead());

        static IEnumerator<Wait> Lead()
        {
            yield return Wait.Until(() => FieldHost.IsPlayable);
            yield return Wait.Seconds(1);
            UserReportingController.OpenSupportWindow();
        }
    }
}
