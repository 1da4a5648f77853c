namespace Qel.Vo;

/// <summary>The time limit of a timed level, and the bird to win.</summary>
public sealed class LevelPlayWindowChallangeState : Component, ILevelPlayWindowState
{
    internal readonly SceneObject _timeRoot;
    readonly Text _challangeTime = Heading("4:00");
    readonly LevelRewardItem _bird = new();
    Action<Enum, SceneObject>? _onClickAction;

    internal LevelPlayWindowChallangeState() =>
        _timeRoot = Row(14, [Icon(Art.icon_clock, 72), _challangeTime, Layers([]).Width(20), Note("[win_level_prizes]"), _bird]);

    public void SetClickAction(Action<Enum, SceneObject> onClickAction) => _onClickAction = onClickAction;

    public void UpdateState(int levelId)
    {
        _timeRoot.Active = PlayerProfile.Instance.LevelsModel.IsStillChallenge(levelId);
        if (!_timeRoot.Active) return;
        _challangeTime.Content = QuestConfigsStorage.Instance.GetChallengeLimitTime(levelId, 0);
        if (RewardPoolStorage.Instance.GetChallengeReward(levelId, 0).RewardItem is { } bird) _bird.SetReward(bird, isGold: true, _onClickAction);
    }

    public List<SceneObject> GetItemsRectTransforms() => _timeRoot.Active ? [_bird.Rect] : [];
}
