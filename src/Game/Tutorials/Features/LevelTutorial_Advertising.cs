namespace Qel.Vo;

/// <summary>Explains the rewards for watching ads.</summary>
public sealed class LevelTutorial_Advertising : Tutorial
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Do(PlayerProfile.Instance.TutorialModel.OnAdvertisingShowed),
        Together(If(() => Scene.First<RewardedAdsButton>() != null, Light(Scene.First<RewardedAdsButton>)), Say(12, -1)),
    ];
}
