namespace Qel.Vo;

/// <summary>There is a chest every day.</summary>
public sealed class OnboardingTutorialDailyChest() : OnboardingHoard(words: 39)
{
    protected override bool IsEmpty => true;

    protected override Component? Thing() => Scene.First<DailyChest>();

    protected override void Take() => Scene.First<DailyChest>()?.OnTutorialGetReward();
}
