namespace Qel.Vo.Common.Data;

/// <summary>Gives the camp's quests their new ids.</summary>
public sealed class GameApiUpdate_10 : IGameApiUpdate
{
    public int GameApiVersion => 10;

    public void UpdatePlayerProfile(PlayerProfile profile)
    {
        if (profile.LevelsModel?.GetLevelData(GameLevelManager.CampLevelID)?.PlayerLevelQuestData is not { } quests || profile.QuestModel is not { } model) return;
        foreach (var (quest, id) in quests.QuestSaves.Zip(model.CampQuestsInfo.CampQuestsIDs)) quest.QuestId = id;
    }
}
