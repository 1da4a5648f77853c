namespace Qel.Vo.Common.Data;

/// <summary>Introduces experience, which begins with an amount based on the player's bird points.</summary>
public sealed class GameApiUpdate_14 : IGameApiUpdate
{
    public int GameApiVersion => 14;

    const int ExperienceOfPoint = 5;

    public void UpdatePlayerProfile(PlayerProfile profile)
    {
        if (profile is not { CampModel.HasBirdPointModel: true, ExperienceModel: { } experience }) return;
        experience.Init(profile.CampModel.BirdPointModel.BirdPoints * ExperienceOfPoint);
        experience.ConfirmLevelUp(experience.CalculateNewLevel());
    }
}
