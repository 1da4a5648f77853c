/*
 * Holds the saved facts about one level, whose id is set only on construction; ResetLevelProgress
 * drops the quest data but keeps the best time and the flags.
 */
namespace Qel.Vo.Data;

[Serializable]
public sealed class PlayerLevelData
{
    int _levelId;
    public int BestTime;
    public bool IsWisited;
    public bool IsEnterOnLevel;
    public PlayerLevelQuestData? PlayerLevelQuestData;

    public PlayerLevelData() { }

    public PlayerLevelData(int levelId) => _levelId = levelId;

    public int LevelId => _levelId;

    public void ResetLevelProgress() => PlayerLevelQuestData = null;
}
