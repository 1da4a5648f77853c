namespace Qel.Vo;

public sealed class AnalyticCampLevelUp(int currentLevel, int currentCampXp) : AnalyticEventBase("camp_level_up")
{
    public int CurrentCampXp { get; } = currentCampXp;

    public override Dictionary<string, object> GetParams() => base.GetParams().With("camp_level_num", currentLevel).With("power", AnalyticEventHelpers.MaxBirdPower);
}
