namespace Qel.Vo;

// What the things of the camp ask.
partial class OnboardingController
{
    const int DailyChestRequiredZone = 5, NewItemTooltipLastZone = 5;

    /// <summary>Whoever has won it can unload the trailer.</summary>
    internal const int TrailerRequiredLevel = 3;

    public static bool IsDailyChestRewardZoneRequestCompleted => PlayerProfile.Instance is var player
        && (player.TutorialModel.IsOnboardingSkipped || player.CampModel.OpenedTileGroups.Contains(DailyChestRequiredZone));

    public static bool IsTrailerRewardAvailable => PlayerProfile.Instance is var player
        && (player.TutorialModel.IsOnboardingSkipped || player.LevelsModel.CurrentLevel > TrailerRequiredLevel);

    public static bool IsNewActorTooltipAvailable => PlayerProfile.Instance is var player
        && !player.TutorialModel.IsOnboardingSkipped && !player.CampModel.OpenedTileGroups.Exists(zone => zone > NewItemTooltipLastZone);

    // Whoever is far beyond them has found them by himself.
    static IEnumerable<ContextTutors> NewThings()
    {
        var camp = PlayerProfile.Instance.CampModel;
        if (IsTrailerRewardAvailable && CurrentLevel <= CampTrailer.LastLevelWithArrow && camp.UnclaimedTrailerRewards.Count > 0) yield return ContextTutors.OnboardingCampTrailer;
        if (IsDailyChestRewardZoneRequestCompleted && !IsOpened(DailyChestRequiredZone + 1) && camp.DailyRewardManager.RewardIsReady) yield return ContextTutors.OnboardingDailyChest;
    }
}
