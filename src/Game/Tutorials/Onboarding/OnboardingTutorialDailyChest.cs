namespace Qel.Vo;

public sealed class OnboardingTutorialDailyChest() : OnboardingHoard(words: 39, "tap_on_daily_chest", seen: "focus_daily_chest")
{
    protected override bool IsEmpty => true;

    // The flower under the chest, so that both are lit.
    protected override Component? Thing() => Scene.First<DailyChest>()?.Object.FindUp<CampDailyRewardModule>();

    protected override void Take() => Scene.First<DailyChest>()?.OnTutorialGetReward();
}
