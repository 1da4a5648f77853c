namespace Qel.Vo.Data;

[Serializable]
public sealed class LevelsModel : IPlayerModel
{
    public int CompletesTotalCount;
    int _lastLastCompletedLevel;
    int _curUserActiveSpotId;
    List<PlayerLevelData> _levelsData = [];

    public int CurrentLevel => _lastLastCompletedLevel + 1;
    public int LastCompletedLevel => _lastLastCompletedLevel;
    public int CurUserActiveSpotId { get => _curUserActiveSpotId; set => _curUserActiveSpotId = value; }
    public bool IsInCampNow => GameLevelManager.IsCamp();

    public void Init(bool isNewCreatedObject) { }

    public void Dispose() { }

    public PlayerLevelData? AddLevelData(int levelId) => default;

    public PlayerLevelData? GetLevelData(int levelId) => _levelsData.Find(level => level.LevelId == levelId);

    public PlayerLevelData? GetCurrentLevelData() => GetLevelData(CurrentLevel);

    public PlayerLevelData GetOrCreateLevelData(int levelId)
    {
        if (GetLevelData(levelId) is { } known) return known;
        var level = new PlayerLevelData(levelId);
        _levelsData.Add(level);
        return level;
    }

    public bool IsLevelDataExist(int levelId) => GetLevelData(levelId) != null;

    public bool IsLevelCompleted(int levelId) => LastCompletedLevel >= levelId;

    public bool IsChallengeByDefault(int levelId) => default;

    public bool IsStillChallenge(int levelId) => default;

    public int OpenNextLevel() => default;

    public void SetCompletedCount(int levelId) { }

    public void RemoveLevelData(int levelId) { }

    public void CleanAllLevels() { }

    public void MigrateLevelData(bool withDataRemove) { }
}
