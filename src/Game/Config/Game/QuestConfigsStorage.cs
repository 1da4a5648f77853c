namespace Qel.Vo.Configs;

public sealed class QuestConfigsStorage : ConfigStorageBase<QuestConfigsStorage, QuestConfig>
{
    public override string DefaultConfigFileName => "quests";
    public override string OverrideName => "quests_override";
    public int QuestsCount => Data.Length;

    public QuestConfig[] GetAllQuests() => Data;

    public QuestConfig? GetQuestById(int id) => default;

    public IReadOnlyList<QuestConfig> GetAllLevelQuests(int levelId) => [];

    public List<QuestConfig> GetChallengeQuests(int levelId) => [];

    public bool IsChallenge(int levelId) => GetChallengeQuests(levelId).Count > 0;

    public string GetChallengeLimitTime(int levelId, int completionIndex) => "error";

    public QuestConfig? GetFirstQuestInThread(int levelId, int threadId) => default;

    public IReadOnlyList<QuestConfig> GetLevelThreadQuests(int levelId, int threadId) => [];

    public IReadOnlyList<int> GetLevelThreads(int levelId) => [];

    public QuestConfig? GetLevelMainQuest(int levelId) => default;
}
