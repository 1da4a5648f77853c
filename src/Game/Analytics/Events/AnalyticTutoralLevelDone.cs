namespace Qel.Vo;

/// <summary>A step of a tutorial that the player has reached.</summary>
public sealed class AnalyticTutoralLevelDone(string stage, string step) : AnalyticEventBase("onboarding_flow")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("onboarding_stage", stage).With("onboarding_stage_step", step);
}
