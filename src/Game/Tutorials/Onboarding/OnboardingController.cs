namespace Qel.Vo;

/// <summary>What a new player can do already.</summary>
public sealed partial class OnboardingController : IDisposable
{
    public static bool IsExperienceAvailable =>
        PlayerProfile.Instance.TutorialModel.IsOnboardingSkipped || PlayerProfile.Instance.CampModel.OpenedTileGroups.Contains(3);
    public static bool IsTradeAvailable => PlayerProfile.Instance.TutorialModel.IsOnboardingSkipped || PlayerProfile.Instance.LevelsModel.CurrentLevel > 4;
    public static bool IsMinigamesAvailable => default;
    public static bool IsEnergyRestoreAvailable => default;

    public bool IsUnlockAreaButtonAvailable => true;
    public bool CanShowUnlockButtonArrow => default;

    public void LevelOnboardingConfigurate() { }

    public void CampOnboardingConfigurate() { }

    public void InitCameraPosition(CameraAnimationBehaviour camera) { }

    public void Dispose() { }

    public static int CalculateOnboardingLevelEnergyCount(int levelFrom) => default;
}
