namespace Qel.Vo.Common.Data;

/// <summary>Restarts the camp's quests at the player's bird points, which now unlock them.</summary>
public sealed class GameApiUpdate_26 : IGameApiUpdate
{
    public int GameApiVersion => 26;

    public void UpdatePlayerProfile(PlayerProfile profile)
    {
        if (profile is not { LevelsModel: { } levels, CampModel: { } camp }) return;
        if (CampContext.IsAutoMergeWindowAvailable(profile)) profile.TutorialModel.SetTutorCompleted(ContextTutors.CampAutoMergeButtonPresentation);
        if (levels.GetLevelData(GameLevelManager.CampLevelID)?.PlayerLevelQuestData is not { } saved) return;

        var groups = GroupQuests();
        camp.CompletedQuests.RemoveAll(id => groups.Exists(group => group.Questst.Exists(quest => quest.ID == id)));
        saved.Clear();
        var reached = groups.TakeWhile(group => group.AnimalPower <= camp.SavedMaxBirdPower).ToList();
        camp.CompletedQuests.AddRange(reached.SelectMany(group => group.Questst).Select(quest => quest.ID));
        if (reached.Count > 0 && reached.Count < groups.Count)
            saved.QuestSaves.AddRange(groups[reached.Count].Questst.Select(quest => new QuestCountSaveData { QuestId = quest.ID }));
    }

    // Groups keep the order in which the table first names their bird points.
    static List<QuestsInfo> GroupQuests()
    {
        var groups = new List<QuestsInfo>();
        foreach (var quest in QuestConfigsStorage.Instance.GetAllQuests().Where(quest => quest is { lvl_id: GameLevelManager.CampLevelID, thread: -1 }))
        {
            if (quest.Params.GetParam("animal_power_trigger") is not { } power) continue;
            if (groups.Find(group => group.AnimalPower == power) is not { } group) groups.Add(group = new(power));
            group.Questst.Add(quest);
        }
        return groups;
    }

    public sealed class QuestsInfo(int animalPower)
    {
        public int AnimalPower { get; } = animalPower;
        public List<QuestConfig> Questst { get; } = [];
    }
}
