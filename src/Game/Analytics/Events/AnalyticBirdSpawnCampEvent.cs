namespace Qel.Vo;

public sealed class AnalyticBirdSpawnCampEvent(string birdType) : AnalyticEventBase("bird_get")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("item_name", birdType).With("number", 1).AddSpotParams();
}
