namespace Qel.Vo;

/// <summary>A regular level is left.</summary>
public sealed class AnalyticEventLevelFinished() : AnalyticEventBase("action_end")
{
    int _result;

    public AnalyticEventLevelFinished SetAsWin()
    {
        _result = 1;
        return this;
    }

    public override Dictionary<string, object> GetParams() => new() { ["result"] = _result };
}
