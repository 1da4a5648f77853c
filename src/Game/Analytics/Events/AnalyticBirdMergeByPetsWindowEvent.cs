namespace Qel.Vo;

public sealed class AnalyticBirdMergeByPetsWindowEvent(string birdType, int birdMergeCount) : AnalyticEventBase("birds_merge")
{
    public override Dictionary<string, object> GetParams() => new() { ["item_name"] = birdType, ["number"] = birdMergeCount };
}
