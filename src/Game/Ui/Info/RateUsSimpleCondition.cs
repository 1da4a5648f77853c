namespace Qel.Vo;

/// <summary>So many levels won, or so many bird points.</summary>
public sealed class RateUsSimpleCondition(int targetLevelComplete, int targetAnimalPower) : IRateUsCondition
{
    public bool IsReached() =>
        PlayerProfile.Instance.LevelsModel.LastCompletedLevel >= targetLevelComplete || PlayerProfile.Instance.CampModel.BirdPointModel.BirdPoints >= targetAnimalPower;
}
