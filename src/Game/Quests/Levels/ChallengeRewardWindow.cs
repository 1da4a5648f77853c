namespace Qel.Vo;

/// <summary>The prize of a timed level: a bird, and a second one for crystals.</summary>
[Window("Ui/ChallengeRewardWindow", WindowType.Window, 0)]
public sealed partial class ChallengeRewardWindow : Window
{
    const float PanelDelay = .7f, PanelSeconds = .4f;

    [Inject] internal SaveListenerBase _saveListener = null!;
    Reward _reward = null!;
    bool _isRewardBougth;
    Sequence? _flight;

    static ResourcesModel Purse => PlayerProfile.Instance.ResourcesModel;
    Enum Bird => _reward.RewardItem!;

    public override void UpdateWindow()
    {
        SetButtonsState(true);
        _reward = RewardPoolStorage.Instance.GetChallengeReward(GameLevelManager.CurLevelID, 0);
        foreach (var picture in (ActorUI[])[_actorImage, _duplicateActorImage]) picture.SetActorAsync(Bird, false).Forget();
        _nameText.Content = _douleNameText.Content = ActorsHelpers.GetLocalizedName(Bird);
        _timeText.Content = TimeController.SecondsToString(GetTime(), TimeController.TimeFormat.Minutes);
        _costText.ShowPrice(ResourceType.Crystal, _reward.Reward_Value);
    }

    protected override void OnCreated()
    {
        _continueButton.Click += Continue;
        _buyButton.Click += Buy;
        _clickLocker.Click += () => _flight?.Complete();
    }

    // A win in the last second sets no best time, so the time limit is shown.
    static int GetTime() => GameLevelManager.GetPlayerLevelData() is { BestTime: > 0 and var best } ? best
        : QuestConfigsStorage.Instance.GetChallengeQuests(GameLevelManager.CurLevelID)[0].condition_count;

    void SetButtonsState(bool state) => (_continueButton.Interactable, _buyButton.Interactable) = (state, state);

    void Continue()
    {
        SetButtonsState(false);
        ShowRewardAnimation();
    }

    void Buy()
    {
        SetButtonsState(false);
        if (Purse[ResourceType.Crystal] < _reward.Reward_Value)
        {
            // After a visit to the store, the player returns to this window.
            UIManager.Instance.Show<StoreWindow>();
            return;
        }
        _isRewardBougth = true;
        ShowRewardAnimation();
    }

    // Lets the birds fly to the trailer, and closes the panel and the stage. A tap skips the animation.
    void ShowRewardAnimation()
    {
        var flights = AnimationBuilder.Instance!;
        SceneObject[] from = _isRewardBougth ? [_leftActorRoot, _rightActorRoot] : [_leftActorRoot];
        GlobalEnums.OneShotSoundType.LevelRewardFly.Play();
        _clickLocker.Object.Active = true;
        _flight = flights.NewAnimationSequence().Append(flights.AnimateResources(from.Select(CreateAnimation)))
            .Insert(PanelDelay, _panel.ScaleTo(0, PanelSeconds).Ease(Ease.InBack)).Call(PanelDelay + PanelSeconds, () => Run(_stage.Close()))
            .OnEnd(Exit);
    }

    void Exit()
    {
        GlobalEnums.OneShotSoundType.LevelRewardDrop.Play();
        WonLevel.Leave<ChallengeRewardWindow>(ApplyReward, _saveListener).Forget();
    }

    AnimationInfo CreateAnimation(SceneObject root) => new(Bird, root.Rect.WorldArea.Centre)
    {
        OffscreenTarget = OffscreenTargetType.Trailer, Vfx = [VFXStorage.Instance.StarTrailFlyEffect], SkipScaleStage = true, ObjectToDisable = root,
    };

    void ApplyReward()
    {
        for (var i = _isRewardBougth ? 2 : 1; i > 0; i--)
        {
            PlayerProfile.Instance.CampModel.UnclaimedTrailerRewards.AddUnclaimed(Bird);
            new AnalyticCollectFromRewardCardEvent { CollectItemType = $"{Bird}" }.Invoke();
        }
        var tally = PlayerProfile.Instance.LevelRewardModel;
        tally.SetLevel(GameLevelManager.CurLevelID);
        (tally.LastFreeRewardCount, tally.LastClaimedFreeRewardCount) = (1, 1);
        if (!_isRewardBougth) return;
        (tally.LastPaidRewardCount, tally.LastClaimedPaidRewardCount) = (1, 1);
        Purse.SubtractResource(ResourceType.Crystal, _reward.Reward_Value);
        new AnalyticSpendVirtualCurrency(ResourceType.Crystal, _reward.Reward_Value, $"{Bird}", "challenge_reward").Invoke();
    }
}
