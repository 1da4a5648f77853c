namespace Qel.Vo.Configs;

public sealed class RewardPoolStorage : ConfigStorageBase<RewardPoolStorage, RewardPool>
{
    public override string DefaultConfigFileName => "rewards_pool_new";
    public override string OverrideName => "rewards_pool_new_override";

    public List<RewardPool> GetRewards() => [.. Data];

    public List<RewardPool> GetRewardsByID(int poolId) => [];

    public List<RewardPool> GetLevelRewards(int levelId) => [];

    public Reward CreateRewardFromPool(RewardPool row) => new();

    public Reward GetChallengeReward(int levelId, int completionCount) => new();
}
