namespace Qel.Vo.Common.Data;

/// <summary>Experience begins with what the birds are worth.</summary>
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
