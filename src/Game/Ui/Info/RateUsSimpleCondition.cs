namespace Qel.Vo;

/// <summary>Reached after a number of completed levels, or with a number of bird points.</summary>
public sealed class RateUsSimpleCondition(int targetLevelComplete, int targetAnimalPower) : IRateUsCondition
{
    public bool IsReached() =>
        PlayerProfile.Instance.LevelsModel.LastCompletedLevel >= targetLevelComplete || PlayerProfile.Instance.CampModel.BirdPointModel.BirdPoints >= targetAnimalPower;
}
