namespace Qel.Vo;

/// <summary>Offers trips when enough land is open and the birds are strong enough, and ends them when their time is up or all points are collected.</summary>
public sealed class IngameActivityManager : IDisposable
{
    [Inject] internal IPlaygroundLayersContainer _layers = null!;
    [Inject] internal TutorialManager _tutorialManager = null!;

    public IngameActivityManager()
    {
        this.On<TimeTickEvent>(_ => OnTimeTick());
        this.On<IngameActivityUpdateEvent>(OnIngameActivityUpdate);
        this.On<BirdPointUpdateEvent>(_ => UpdateActivities());
        this.On<ZoneOpenedEvent>(_ => UpdateActivities());
        CreateCheats();
    }

    static IngameActivityModel Trips => PlayerProfile.Instance.IngameActivityModel;

    public void UpdateActivities()
    {
        foreach (var row in IngameActivityConfigStorage.Instance.ActivityConfigs) Trips.TryAddActivity(row);
    }

    /// <summary>Plays the dialog of the hostess before the first visit to the reef, and waits for its end.</summary>
    public async Task TryShowTutorialBeforeOpenLevel(IngameActivityType activityType)
    {
        const ContextTutors Lesson = ContextTutors.AtlantisGiveAllItem;
        var lessons = PlayerProfile.Instance.TutorialModel;
        if (activityType != IngameActivityType.Atlantis || lessons.IsContextTutorDone(Lesson) || !TutorialsFactory.HasContextTutorial(Lesson)) return;
        TimeController.IsGameplayPaused = true;
        _tutorialManager.StartTutorial(Lesson);
        await Wait.Until(() => lessons.IsContextTutorDone(Lesson) || !_tutorialManager.IsAlive());
        TimeController.IsGameplayPaused = false;
    }

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    static void CreateCheats()
    {
        Add("Complete Trophy Road", trip => ReachStep(trip, trip.Road.Count - 1));
        Add("Add 1 lvl Trophy Road", trip => ReachStep(trip, trip.ReachedSteps));
        Add("Set cur activity 30s", trip => trip.EndTimestamp = TimeController.Timestamp + 30);

        static void Add(string name, Action<IngameActivityItem> change) => CheatsWindow.AddButton(name, () =>
        {
            if (Trips.CurrentIngameActivity is { } trip) change(trip);
        }, forceClose: true);

        static void ReachStep(IngameActivityItem trip, int step)
        {
            if (!trip.IsRoadComplete) PlayerProfile.Instance.ResourcesModel.AddResource(new(IngameActivityHelper.GetIngameActivityProgressType(trip), trip.Road[step].FreeConfig.points - trip.TrophyPointsCount));
        }
    }

    // Starts and ends trips only while no window is open but the road or the map, which counts down to the next one.
    void OnTimeTick()
    {
        if (!_layers.GroundLayer.IsConfigurated || UIManager.Instance.GetTopWindow() is not (GameSceneUI or TrophyRoadWindow or TravelWindow)) return;
        Trips.WithdrawLostTrip();
        if (Trips.CurrentIngameActivity is not { } trip)
        {
            if (TimeController.TimesUp(Trips.CooldownEndTimestamp)) Trips.TryStartNextIngameActivity();
            return;
        }
        if (!IsEnding(trip) && (trip.IsOver || trip.IsRoadComplete)) End(trip);
    }

    // A road that still waits for the end of a lesson is lost when the player goes to another place.
    static bool IsEnding(IngameActivityItem trip) => trip.IsInEndingProcess && UIManager.Instance.IsWindowActiveOrBuffered<TrophyRoadWindow>(checkPending: true);

    static void OnIngameActivityUpdate(IngameActivityUpdateEvent e)
    {
        if (e is { UpdateType: IngameActivityUpdateEvent.ActivityUpdateType.TrophyUpdate, CurIngameActivityItem: { IsRoadComplete: true } trip }) End(trip);
    }

    // Opens the prize road, which ends the trip.
    static void End(IngameActivityItem trip)
    {
        trip.IsInEndingProcess = true;
        if (UIManager.Instance.IsWindowShown<TrophyRoadWindow>()) UIManager.Instance.GetWindow<TrophyRoadWindow>().UpdateWindow();
        else UIManager.Instance.Show<TrophyRoadWindow>(new TrophyRoadWindowArgs(trip));
    }
}
