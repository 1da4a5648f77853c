namespace Qel.Vo;

public sealed class AnalyticBirdMergeByPetsWindowEvent(string birdType, int birdMergeCount) : AnalyticEventBase("birds_merge")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("item_name", birdType).With("number", birdMergeCount).AddSpotParams();
}
