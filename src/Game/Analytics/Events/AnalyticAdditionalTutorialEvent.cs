namespace Qel.Vo;

/// <summary>A player asks for a lesson again.</summary>
public sealed class AnalyticAdditionalTutorialEvent(int levelId) : AnalyticEventBase("tutorial_additional_activate")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("level_id", levelId);
}
