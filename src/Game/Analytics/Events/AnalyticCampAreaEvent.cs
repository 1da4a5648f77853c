namespace Qel.Vo;

public sealed class AnalyticCampAreaEvent(int areaID, string eventName) : AnalyticEventBase(eventName)
{
    public int AreaID { get; } = areaID;

    public override Dictionary<string, object> GetParams() => base.GetParams().With("number", AreaID).AddCampProgress().AddSpotParams(withProgress: true);
}
