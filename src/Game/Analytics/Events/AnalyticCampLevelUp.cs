namespace Qel.Vo;

public sealed class AnalyticCampLevelUp(int currentLevel, int currentCampXp) : AnalyticEventBase("camp_level_up")
{
    public int CurrentLevel { get; } = currentLevel;
    public int CurrentCampXp { get; } = currentCampXp;
}
