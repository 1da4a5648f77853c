namespace Qel.Vo;

public sealed class AnalyticCampAreaEvent(int areaID, string eventName) : AnalyticEventBase(eventName)
{
    public int AreaID { get; } = areaID;
}
