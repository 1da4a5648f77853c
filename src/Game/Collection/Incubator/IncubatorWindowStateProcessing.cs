namespace Qel.Vo.UI;

/// <summary>The page for a hatchery with an egg: the bird, the remaining time, and ways to shorten it.</summary>
public sealed partial class IncubatorWindowStateProcessing : IncubatorWindowStateBase
{
    const string CostParam = "incubating_price", SpeedUpParam = "ad_time_skip_amount", Source = "IncubatorSpeedup";

    [Inject] internal TutorialManager _tutorialManager = null!;

    public int RemainingTime => Math.Max(0, Incubator.IncubatorData.ReleaseBirdTimestamp - TimeController.Timestamp);

    /// <summary>The price falls with the remaining time.</summary>
    public int ScaledCost => (int)Math.Ceiling((double)RemainingTime / Math.Max(1, Incubator.IncubatingTime) * Incubator.Param(CostParam));

    public override void Enable(IncubatorWindow window)
    {
        base.Enable(window);
        var isLesson = _tutorialManager.HaveActiveTutorial<TutorialIncubator>();
        (_forceFinishButton.Object.Active, _freeForceFinishButton.Object.Active) = (!isLesson, isLesson);
        _speedUpButton.Object.Active = !isLesson && !AdController.IsAdForFree && AdController.IsOffered(AdViewType.Incubator);
        if (_speedUpButton.Object.Active) new AnalyticsRewardPlacementPromptEvent($"{GlobalEnums.ADsSource.ads_incubator}", Source, AdController.IsPlacementReady, isFree: false).Invoke();
        _speedUpText.Content = $"-{TimeController.SecondsToComponentsString(Incubator.Param(SpeedUpParam))}";
        ShowWhoHatches();
        this.On<TimeTickEvent>(_ => OnTimeTick());
        ShowTime();
    }

    public override void Disable()
    {
        base.Disable();
        EventObserversDisposer.ClearEventObservers(this);
    }

    protected override void OnCreated()
    {
        _forceFinishButton.Click += OnForceFinishClick;
        _freeForceFinishButton.Click += () => Finish(TimeController.Timestamp);
        _speedUpButton.Click += () => _incubatorAdButton.ShowRewardedVideo(() => Finish(Incubator.IncubatorData.ReleaseBirdTimestamp - Incubator.Param(SpeedUpParam)));
    }

    void ShowWhoHatches()
    {
        _incubatorIcon.SetActor(Incubator.StaticData!.ObjectType, true);
        _incubatorIcon.Image.Sprite = Incubator.Filled(_incubatorIcon.Image.Sprite);
        if (ActorConfigStorage.Instance.GetStaticObject(Incubator.IncubatorData.EggType) is { evolve_Dynamic: not 0 and var bird }) _birdIcon.SetActorAsync(bird, true).Forget();
    }

    // The bird may hatch while the window is open.
    void OnTimeTick()
    {
        if (Incubator.IsEmpty) _window!.UpdateWindow();
        else ShowTime();
    }

    void ShowTime()
    {
        _timerText.Content = TimeController.SecondsToHMSString(RemainingTime, TimeController.TimeFormat.DependsOnTimeClamped);
        _timerBar.Value = 1 - RemainingTime / (float)Math.Max(1, Incubator.IncubatingTime);
        _costText.ShowPrice(ResourceType.Crystal, ScaledCost);
    }

    void OnForceFinishClick()
    {
        var (price, egg) = (ScaledCost, Incubator.IncubatorData.EggType);
        if (Incubator.IsEmpty || !PlayerProfile.Instance.ResourcesModel.SubtractResource(ResourceType.Crystal, price)) return;
        new AnalyticSpendVirtualCurrency(ResourceType.Crystal, price, $"{egg}", Source).Invoke();
        Finish(TimeController.Timestamp);
    }

    void Finish(int releaseTime)
    {
        UIManager.Instance.Hide<IncubatorWindow>();
        if (Incubator.IsEmpty) return;
        Incubator.IncubatorData.ReleaseBirdTimestamp = releaseTime;
        Incubator.TryReleaseBird();
    }
}
