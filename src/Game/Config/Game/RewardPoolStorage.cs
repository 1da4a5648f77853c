namespace Qel.Vo.Configs;

/// <summary>The reward cards at the end of a level, one row for each card.</summary>
public sealed class RewardPoolStorage : ConfigStorageBase<RewardPoolStorage, RewardPool>
{
    public const string UserGroupParam = "ingame_rewards";

    ConfigGroupStorage<RewardPool> _configGroups = new();

    public override string DefaultConfigFileName => "rewards_pool_new";
    public override string OverrideName => "rewards_pool_new_override";

    public override void LoadConfigData(ConfigFilesLoadingLocator locator)
    {
        base.LoadConfigData(locator);
        _configGroups = Data.ByUserGroup(UserGroupParam);
    }

    // A timed level ends with its bird.
    public override IEnumerable<string> Faults()
    {
        foreach (var row in Data)
            if (ActorConfigStorage.Instance.GetActorConfig(row.ActorType) == null) yield return $"a prize of pool {row.Pool_ID} does not exist";
        foreach (var level in QuestConfigsStorage.Instance.Data.Where(quest => quest.cond == GlobalEnums.Conditions.time).Select(quest => quest.lvl_id).Distinct())
            if (LevelSettingsStorage.Instance.GetLevelSettings(level) is { } row && !HasBird(row.Rewards_pool)) yield return $"timed level {level} has no bird to give";

        // Each user group with cards of its own needs one.
        bool HasBird(int pool) => Data.Where(row => row.Pool_ID == pool).GroupBy(row => row.user_group).ToList() is { Count: > 0 } groups && groups.TrueForAll(cards => cards.Any(row => row.IsChallenge));
    }

    public List<RewardPool> GetRewards() => [.. Data];

    public List<RewardPool> GetRewardsByID(int poolId) => _configGroups.GetGroupConfigsFirebase().FindAll(row => row.Pool_ID == poolId);

    /// <summary>The level's chest and the cards of its pool, cheapest first.</summary>
    public List<RewardPool> GetLevelRewards(int levelId)
    {
        var level = LevelSettingsStorage.Instance.Required(levelId);
        var chest = new RewardPool();
        chest.SetChestDrop(level);
        return [.. GetRewardsByID(level.Rewards_pool).Prepend(chest).Order()];
    }

    public Reward CreateRewardFromPool(RewardPool row) => new()
    {
        RewardItem = row.ActorType,
        Reward_condition = row.Price < 1 ? GlobalEnums.RewardCondition.Free : GlobalEnums.RewardCondition.HC_price,
        Reward_Value = row.Price,
    };

    /// <summary>The bird of a timed level.</summary>
    public Reward GetChallengeReward(int levelId, int completionCount)
    {
        var pool = LevelSettingsStorage.Instance.Required(levelId).Rewards_pool;
        return CreateRewardFromPool(GetRewardsByID(pool).FindAll(row => row.IsChallenge)[completionCount]);
    }
}
