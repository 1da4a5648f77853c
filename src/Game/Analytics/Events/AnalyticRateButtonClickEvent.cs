/*
 * Reports the player's choice as 1 or 0, with the highest bird power, the camp level, the last
 * completed level and camp progress.
 */
namespace Qel.Vo;

/// <summary>Sent when the rating window is closed.</summary>
public sealed class AnalyticRateButtonClickEvent(bool isRate) : AnalyticEventBase("rate_button_click")
{
    public override Dictionary<string, object> GetParams() => base.GetParams()
        .With("rate", isRate ? 1 : 0).With("power", AnalyticEventHelpers.MaxBirdPower).With("camp_level_num", PlayerProfile.Instance.ExperienceModel.CurLevel)
        .AddLevelProgress().AddCampProgress();
}
