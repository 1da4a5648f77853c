namespace Qel.Vo;

public sealed class AnalyticAdditionalTutorialEvent(int levelId) : AnalyticEventBase("tutorial_additional_activate")
{
    public int LevelId { get; } = levelId;
}
