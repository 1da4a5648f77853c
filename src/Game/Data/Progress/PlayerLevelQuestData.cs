/*
 * Stores the quest states of a level; SaveQuests replaces the whole list with a new one, while
 * Clear empties the list in place.
 */
namespace Qel.Vo.Data;

[Serializable]
public sealed class PlayerLevelQuestData
{
    List<QuestSaveDataBase> _questSaves = [];

    public List<QuestSaveDataBase> QuestSaves => _questSaves;

    public void SaveQuests(IEnumerable<QuestBase> missions) => _questSaves = [.. missions.Select(mission => mission.GetSaveData())];

    public void Clear() => _questSaves.Clear();
}
