namespace Qel.Vo;

public sealed class AnalyticSaveProblem(string problem) : AnalyticEventBase("save_problem")
{
    public string Problem { get; } = problem;
}
