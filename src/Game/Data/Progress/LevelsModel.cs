/*
 * Tracks how far the player has come as a single number, the last completed level, and keeps a
 * record for each level that still needs one. CurrentLevel is derived from that number, so
 * changing it also changes which record counts as current. OpenNextLevel is the normal step
 * forward, and SetCompletedCount and MigrateLevelData reuse it to jump ahead.
 */
namespace Qel.Vo.Data;

[Serializable]
public sealed class LevelsModel : IPlayerModel
{
    public int CompletesTotalCount;
    int _lastLastCompletedLevel;
    int _curUserActiveSpotId;
    List<PlayerLevelData> _levelsData = [];

    /// <summary>
    /// With nothing completed this is 1, the level whose record Init creates.
    /// </summary>
    public int CurrentLevel => _lastLastCompletedLevel + 1;
    public int LastCompletedLevel => _lastLastCompletedLevel;
    public int CurUserActiveSpotId { get => _curUserActiveSpotId; set => _curUserActiveSpotId = value; }
    public bool IsInCampNow => GameLevelManager.IsCamp();

    public void Init(bool isNewCreatedObject)
    {
        // A profile with any record is left alone. An empty one gets the camp and the first level.
        if (_levelsData.Count > 0) return;
        AddLevelData(GameLevelManager.CampLevelID);
        AddLevelData(1);
    }

    public void Dispose() { }

    /// <summary>
    /// Level ids stay unique in the list: a second record for the same id is refused with a logged
    /// error and null.
    /// </summary>
    public PlayerLevelData? AddLevelData(int levelId)
    {
        if (IsLevelDataExist(levelId))
        {
            Log.Error($"Level with id {levelId} is exist in data");
            return null;
        }
        var level = new PlayerLevelData(levelId);
        _levelsData.Add(level);
        return level;
    }

    public PlayerLevelData? GetLevelData(int levelId) => _levelsData.Find(level => level.LevelId == levelId);

    public PlayerLevelData? GetCurrentLevelData() => GetLevelData(CurrentLevel);

    /// <summary>
    /// AddLevelData returns null only for an id that exists, which the lookup has just ruled out.
    /// </summary>
    public PlayerLevelData GetOrCreateLevelData(int levelId) => GetLevelData(levelId) ?? AddLevelData(levelId)!;

    public bool IsLevelDataExist(int levelId) => GetLevelData(levelId) != null;

    public bool IsLevelCompleted(int levelId) => LastCompletedLevel >= levelId;

    public bool IsChallengeByDefault(int levelId) => QuestConfigsStorage.Instance.IsChallenge(levelId);

    public bool IsStillChallenge(int levelId) => QuestConfigsStorage.Instance.IsChallenge(levelId);

    /// <summary>Completes the current level: removes its record and creates one for the next level.</summary>
    public int OpenNextLevel()
    {
        // CurrentLevel moves with the counter, so the same expression means the finished level
        // before the increment and the next one after it.
        RemoveLevelData(CurrentLevel);
        _lastLastCompletedLevel++;
        AddLevelData(CurrentLevel);
        return _lastLastCompletedLevel;
    }

    public void SetCompletedCount(int levelId)
    {
        // Steps back one so that OpenNextLevel finishes this level: for 5 the counter becomes 4,
        // record 5 is removed, the counter becomes 5 and record 6 is added.
        _lastLastCompletedLevel = levelId - 1;
        OpenNextLevel();
    }

    public void RemoveLevelData(int levelId)
    {
        if (GetLevelData(levelId) is { } level) _levelsData.Remove(level);
    }

    /// <summary>
    /// Removes the records of the camp and the trips too. With the list empty, the next Init
    /// creates the camp and level 1 again.
    /// </summary>
    public void CleanAllLevels()
    {
        _levelsData.Clear();
        _lastLastCompletedLevel = 0;
    }

    /// <summary>Marks the regular levels in an older save as completed. Only the camp and the trips keep their records.</summary>
    public void MigrateLevelData(bool withDataRemove)
    {
        // The ids are copied to a list because the loop changes the records. The highest goes
        // first: with 3, 5 and 7 and nothing completed, 7 sets the counter and adds record 8, then
        // 5 and 3 are just removed. In rising order, 3 would add a record 4 that stays behind.
        var regular = _levelsData.Select(level => level.LevelId).Where(id => !GameLevelManager.IsCampOrInGameActivity(id)).OrderDescending().ToList();
        foreach (var id in regular)
        {
            if (withDataRemove) RemoteSaveManager.Instance?.RemoteSaveData?.RemoveLevel(id);
            if (_lastLastCompletedLevel < id) SetCompletedCount(id);
            else RemoveLevelData(id);
        }
    }
}
