namespace Qel.Vo;

/// <summary>Sent when the player repeats the tutorial of a level.</summary>
public sealed class AnalyticAdditionalTutorialEvent(int levelId) : AnalyticEventBase("tutorial_additional_activate")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("level_id", levelId);
}
