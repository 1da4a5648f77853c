namespace Qel.Vo;

public sealed class AnalyticBirdSpawnCampEvent(string birdType) : AnalyticEventBase("bird_get")
{
    public override Dictionary<string, object> GetParams() => new() { ["item_name"] = birdType, ["number"] = 1 };
}
