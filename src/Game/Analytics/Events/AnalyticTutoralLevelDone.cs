namespace Qel.Vo;

/// <summary>How far a new player has got in a lesson.</summary>
public sealed class AnalyticTutoralLevelDone(string stage, string step) : AnalyticEventBase("onboarding_flow")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("onboarding_stage", stage).With("onboarding_stage_step", step);
}
