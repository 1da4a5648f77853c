namespace Qel.Vo;

/// <summary>There is a chest every day.</summary>
public sealed class OnboardingTutorialDailyChest() : OnboardingHoard(words: 39, "tap_on_daily_chest", seen: "focus_daily_chest")
{
    protected override bool IsEmpty => true;

    // It stands on a flower, which is lit with it.
    protected override Component? Thing() => Scene.First<DailyChest>()?.Object.FindUp<CampDailyRewardModule>();

    protected override void Take() => Scene.First<DailyChest>()?.OnTutorialGetReward();
}
