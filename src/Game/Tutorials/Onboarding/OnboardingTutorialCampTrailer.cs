namespace Qel.Vo;

/// <summary>Presents the trailer with the rewards of the first levels.</summary>
public sealed class OnboardingTutorialCampTrailer() : OnboardingHoard(words: 22, "claim_reward_from_trailer", firstWords: 21, seen: "focus_on_trailer")
{
    protected override bool IsEmpty => PlayerProfile.Instance.CampModel.UnclaimedTrailerRewards.Count == 0;

    protected override Component? Thing() => Scene.First<CampTrailer>();

    protected override void Take() => Scene.First<CampTrailer>()?.ClickTrailer();
}
