namespace Qel.Vo;

/// <summary>Sent when the bird power reaches a new record.</summary>
public sealed class AnalyticBirdPointsEvent(int amount) : AnalyticEventBase("power_up")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("amount", amount).With("power", AnalyticEventHelpers.MaxBirdPower).AddSpotParams();
}
