namespace Qel.Vo;

/// <summary>The birds are stronger than ever before.</summary>
public sealed class AnalyticBirdPointsEvent(int amount) : AnalyticEventBase("power_up")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("amount", amount).With("power", AnalyticEventHelpers.MaxBirdPower).AddSpotParams();
}
