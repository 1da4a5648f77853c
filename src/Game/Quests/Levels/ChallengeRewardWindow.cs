namespace Qel.Vo;

/// <summary>The bird that a timed level brings, or two of them.</summary>
[Window("Ui/ChallengeRewardWindow", WindowType.Window, 0)]
public sealed partial class ChallengeRewardWindow : Window
{
    [Inject] internal SaveListenerBase _saveListener = null!;
    Reward _reward = null!;
    bool _isRewardBougth;

    static LevelsModel Levels => PlayerProfile.Instance.LevelsModel;
    Enum Bird => _reward.RewardItem!;

    public override void UpdateWindow()
    {
        SetButtonsState(true);
        _reward = RewardPoolStorage.Instance.GetChallengeReward(GameLevelManager.CurLevelID, 0);
        foreach (var picture in (ActorUI[])[_actorImage, _duplicateActorImage]) picture.SetActorAsync(Bird, false).Forget();
        _nameText.Content = _douleNameText.Content = ActorsHelpers.GetLocalizedName(Bird);
        _timeText.Content = TimeController.SecondsToHMSString(GameLevelManager.GetPlayerLevelData()?.BestTime ?? 0, TimeController.TimeFormat.Minutes);
        _costText.Content = $"{_reward.Reward_Value}";
    }

    protected override void OnCreated()
    {
        _continueButton.Click += Continue;
        _buyButton.Click += Buy;
    }

    void SetButtonsState(bool state) => (_continueButton.Interactable, _buyButton.Interactable) = (state, state);

    void Continue()
    {
        SetButtonsState(false);
        ShowRewardAnimation();
    }

    void Buy()
    {
        SetButtonsState(false);
        // Whoever is short of crystals comes back here from the shop.
        if (!PlayerProfile.Instance.ResourcesModel.SubtractResource(ResourceType.Crystal, _reward.Reward_Value)) return;
        new AnalyticSpendVirtualCurrency(ResourceType.Crystal, _reward.Reward_Value, $"{Bird}", "challenge_reward").Invoke();
        _isRewardBougth = true;
        ShowRewardAnimation();
    }

    void ShowRewardAnimation()
    {
        var flights = AnimationBuilder.Instance!;
        SceneObject[] from = _isRewardBougth ? [_leftActorRoot, _rightActorRoot] : [_leftActorRoot];
        flights.NewAnimationSequence().Append(flights.AnimateResources(from.Select(CreateAnimation))).OnEnd(() => Exit().Forget());
    }

    AnimationInfo CreateAnimation(SceneObject root) => new(Bird, root.Rect.WorldArea.Centre)
    {
        OffscreenTarget = OffscreenTargetType.Trailer, Vfx = [VFXStorage.Instance.StarTrailFlyEffect], SkipScaleStage = true, ObjectToDisable = root,
    };

    async Task Exit()
    {
        // The bird and the end of the level are in the same save, or neither is.
        using (new SaveBlockingTransaction())
        {
            ApplyReward();
            UIManager.Instance.HideAll();
            await ExitLevelState.Win.ToSubprocess()!.ProcessExit();
            Levels.CurUserActiveSpotId = GameLevelManager.CampLevelID;
        }
        _saveListener.StartSaveProcess(true).Forget();
        if (LevelSettingsStorage.Instance.Exists(Levels.CurrentLevel)) UIManager.Instance.Show<LevelPlayWindow>(new LevelPlayWindowArg(Levels.CurrentLevel));
        else await SceneManager.LoadScene(new LoadingGameSceneBehaviour(GameLevelManager.CampLevelID, ExitLevelState.None));
    }

    void ApplyReward()
    {
        for (var i = _isRewardBougth ? 2 : 1; i > 0; i--)
        {
            PlayerProfile.Instance.CampModel.UnclaimedTrailerRewards.AddUnclaimed(Bird);
            new AnalyticCollectFromRewardCardEvent { CollectItemType = $"{Bird}" }.Invoke();
        }
        var tally = PlayerProfile.Instance.LevelRewardModel;
        tally.SetLevel(Levels.CurrentLevel);
        (tally.LastFreeRewardCount, tally.LastClaimedFreeRewardCount) = (1, 1);
        if (_isRewardBougth) (tally.LastPaidRewardCount, tally.LastClaimedPaidRewardCount) = (1, 1);
    }
}
