namespace Qel.Vo.Configs;

public sealed class QuestConfigsStorage : ConfigStorageBase<QuestConfigsStorage, QuestConfig>
{
    // Quests by level, then by thread. Both keep the order of the table.
    OrderedDictionary<int, OrderedDictionary<int, List<QuestConfig>>> _levelQuestsThreads = [];

    public override string DefaultConfigFileName => "quests";
    public override string OverrideName => "quests_override";
    public int QuestsCount => Data.Length;

    public override void LoadConfigData(ConfigFilesLoadingLocator locator)
    {
        base.LoadConfigData(locator);
        Keep(quest => quest.IsKnown);
        _levelQuestsThreads = [];
        foreach (var quest in Data)
        {
            if (!_levelQuestsThreads.TryGetValue(quest.lvl_id, out var threads)) _levelQuestsThreads.Add(quest.lvl_id, threads = []);
            if (!threads.TryGetValue(quest.thread, out var quests)) threads.Add(quest.thread, quests = []);
            quests.Add(quest);
            quest.ThreadPosition = quests.Count;
        }
    }

    public override IEnumerable<string> Faults()
    {
        foreach (var quest in Data.Where(quest => quest.condition_count < 1)) yield return $"quest {quest.ID} of place {quest.lvl_id} is over as it begins";
        var won = Data.Where(quest => quest.is_win_condition && !IsTimed(quest)).Select(quest => quest.lvl_id).ToHashSet();
        foreach (var level in LevelSettingsStorage.Instance.GetLevels().Select(level => level.Level_ID))
            if (!GameLevelManager.IsCampOrInGameActivity(level) && !won.Contains(level)) yield return $"level {level} has no goal";
    }

    public QuestConfig[] GetAllQuests() => Data;

    public QuestConfig? GetQuestById(int id) => Array.Find(Data, quest => quest.ID == id);

    /// <summary>All quests of a level, thread after thread.</summary>
    public IReadOnlyList<QuestConfig> GetAllLevelQuests(int levelId) => [.. Threads(levelId).Values.SelectMany(quests => quests)];

    public List<QuestConfig> GetChallengeQuests(int levelId) => [.. GetAllLevelQuests(levelId).Where(IsTimed)];

    public bool IsChallenge(int levelId) => Threads(levelId).Values.Any(quests => quests.Exists(IsTimed));

    public string GetChallengeLimitTime(int levelId, int completionIndex) => GetChallengeQuests(levelId) is { Count: > 0 } quests
        ? TimeController.SecondsToString(quests[completionIndex].condition_count, TimeController.TimeFormat.Minutes)
        : "error";

    public QuestConfig GetFirstQuestInThread(int levelId, int threadId) => GetLevelThreadQuests(levelId, threadId)[0];

    public IReadOnlyList<QuestConfig> GetLevelThreadQuests(int levelId, int threadId) => Threads(levelId).TryGetValue(threadId, out var quests)
        ? quests
        : throw new KeyNotFoundException($"Level {levelId} has no quests in thread {threadId}");

    public IReadOnlyList<int> GetLevelThreads(int levelId) =>
        _levelQuestsThreads.TryGetValue(levelId, out var threads) ? [.. threads.Keys.Where(thread => thread != 0)] : [];

    /// <summary>What must be done to win a level, without its time limit.</summary>
    public IEnumerable<QuestConfig> GetLevelGoals(int levelId) => GetAllLevelQuests(levelId).Where(quest => quest.is_win_condition && !IsTimed(quest));

    public QuestConfig? GetLevelMainQuest(int levelId) => GetLevelGoals(levelId).FirstOrDefault();

    OrderedDictionary<int, List<QuestConfig>> Threads(int levelId) => _levelQuestsThreads.TryGetValue(levelId, out var threads)
        ? threads
        : throw new KeyNotFoundException($"Level {levelId} has no quests");

    static bool IsTimed(QuestConfig quest) => quest.cond == GlobalEnums.Conditions.time;
}
