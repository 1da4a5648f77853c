namespace Qel.Vo.Common.Data;

/// <summary>Introduces a new beginning of the game. Beginners start again, and all other players skip it.</summary>
public sealed class GameApiUpdate_17 : IGameApiUpdate
{
    public int GameApiVersion => 17;

    const int BirdPowerOfBeginner = 3;

    public void UpdatePlayerProfile(PlayerProfile profile)
    {
        if (profile.LevelsModel is not { } levels) return;
        var isLive = profile == PlayerProfile.Instance;
        if (levels.GetLevelData(GameLevelManager.CampLevelID) is { } camp && profile.CampModel?.SavedMaxBirdPower > BirdPowerOfBeginner)
        {
            TutorialModel.SkipOnboarding(profile);
            if (profile.QuestModel is { } quests) quests.TradeQuest.GotCount = 0;
            levels.MigrateLevelData(isLive);
            camp.PlayerLevelQuestData?.Clear();
            return;
        }
        profile.ResetProgress();
        if (!isLive || RemoteSaveManager.Instance?.RemoteSaveData is not { } save) return;
        save.SaveProfileJson(profile);
        save.ResetAllLevels();
    }

    public void UpdateMapData(MapData mapData, MapData referenceMapData)
    {
        if (GameLevelManager.IsCamp(mapData.ID) && PlayerProfile.Instance?.TutorialModel is { IsOnboardingSkipped: true }) GameApiUpdateHelper.ShuffleCamp(mapData, referenceMapData);
    }
}
