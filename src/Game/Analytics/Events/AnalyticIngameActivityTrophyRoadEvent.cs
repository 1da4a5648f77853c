namespace Qel.Vo;

/// <summary>Sent when the player reaches another step of the prize road.</summary>
public sealed class AnalyticIngameActivityTrophyRoadEvent(IngameActivityItem trip) : AnalyticEventBase("ingame_activity_trophy_road")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().AddSpotParams(withProgress: true).With("level_id", trip.CurrentStep).With("golden_pass", trip.IsPremiumActivated);
}
