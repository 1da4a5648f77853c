/*
 * Reports "full_farm" with the zones opened in the camp and in the current place.
 */
namespace Qel.Vo;

public sealed class AnalyticEventFarmFull() : AnalyticEventBase("full_farm")
{
    public override Dictionary<string, object> GetParams() => base.GetParams().AddCampProgress().AddSpotParams(withProgress: true);
}
