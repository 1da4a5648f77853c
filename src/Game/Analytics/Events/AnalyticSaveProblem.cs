/*
 * Reports a save problem, with the home folder in its text replaced by "~".
 */
namespace Qel.Vo;

public sealed class AnalyticSaveProblem(string problem) : AnalyticEventBase("save_problem")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("reason", AnalyticEventHelpers.WithoutFolders(problem));
}
