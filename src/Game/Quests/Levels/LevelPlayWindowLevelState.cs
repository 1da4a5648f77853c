namespace Qel.Vo;

/// <summary>The free prizes of a regular level.</summary>
public sealed class LevelPlayWindowLevelState : Component, ILevelPlayWindowState
{
    internal readonly SceneObject _rewardRoot;
    readonly UIListPool<LevelRewardItem> _rewardsPool;
    Action<Enum, SceneObject>? _onClickAction;

    internal LevelPlayWindowLevelState()
    {
        _rewardsPool = new(() => new LevelRewardItem(), new SceneObject(new Stack { Gap = 12 }));
        _rewardRoot = Row(16, [Note("[win_level_prizes]"), _rewardsPool]);
    }

    public void SetClickAction(Action<Enum, SceneObject> onClickAction) => _onClickAction = onClickAction;

    public void UpdateState(int levelId)
    {
        _rewardRoot.Active = !PlayerProfile.Instance.LevelsModel.IsStillChallenge(levelId);
        if (!_rewardRoot.Active) return;
        foreach (var reward in RewardPoolStorage.Instance.GetLevelRewards(levelId).Where(row => row.Price == 0).DistinctBy(row => row.ActorType))
            _rewardsPool.GetNext().SetReward(reward.ActorType, reward.ChestDropId != 0, _onClickAction);
        _rewardsPool.DeactNonActive();
    }

    public List<SceneObject> GetItemsRectTransforms() => [.. _rewardsPool.ActiveElements().Select(item => item.Rect)];
}
