namespace Qel.Vo;

/// <summary>Every event passes here on its way to the services. Some begin here: windows, days, minutes and campaigns.</summary>
public sealed class AnalyticManager : Component
{
    const string LongPlay = "tutorial_complete", LongerPlay = "level_up";           // as the analytics service calls them

    readonly AnalyticFirebaseModule _firebase = new();
    readonly AnalyticFacebookModule _facebook = new();
    readonly AnalyticModuleBase[] _analyticModulesDatabase;
    readonly IAnalyticEventPostprocess[] _eventPostprocesses = [new AnalyticIAPEventPostprocess(), new AnalyticCvBuyPostprocess()];
    readonly AnalyticEventFileLogger _fileLogger = new();
    readonly Queue<AnalyticEventBase> _onInitEventsQueue = [];
    bool _isListeningStarted;
    CampaingData? _curCampaingData;

    public AnalyticManager() => _analyticModulesDatabase = [_firebase, new AnalyticAdjustModule(), _facebook];

    public static AnalyticManager? Instance { get => field.IsAlive() ? field : null; private set; }

    /// <summary>The same whatever build it is: players are brought to the finished game.</summary>
    public static Uri CampaingURL { get; } = new(RemoteSaveManager.GetEnvironmentURL(ApplicationWrapper.Environmennt.Production), "api/v1/Campaign");

    static AnalyticModel Markers => PlayerProfile.Instance.AnalyticModel;

    /// <summary>Raises it, or keeps it until tracking begins.</summary>
    public static void InvokeOrPull(AnalyticEventBase analyticEvent)
    {
        if (Instance is { _isListeningStarted: false } manager) manager._onInitEventsQueue.Enqueue(analyticEvent);
        else analyticEvent.Invoke();
    }

    /// <summary>Raises an event that each profile has once.</summary>
    public static bool TryInvokeOnce(string eventName)
    {
        if (!Markers.TryCahceSingleTimeEvent(eventName)) return false;
        new AnalyticEventBase(eventName).Invoke();
        return true;
    }

    /// <summary>One service after the other.</summary>
    public async Task InitializeModules()
    {
        foreach (var module in _analyticModulesDatabase) await module.Initialize();
    }

    /// <summary>The player is known from now on.</summary>
    public void StartEventsTracking()
    {
        AnalyticSessionManager.Configurate();
        EventObserversDisposer.BindGameEventObserver<DayUpdateEvent>(this, _ => OnDayUpdate());
        _isListeningStarted = true;
        if (PlayerProfile.Instance.StatisticsModel.IsDayUpdated) OnDayUpdate();
        new AnalyticAppOpenEvent().Invoke();
        while (_onInitEventsQueue.TryDequeue(out var waiting)) waiting.Invoke();
    }

    /// <summary>Asks what brought the player here.</summary>
    public void StartCampaingn()
    {
        CampaignSegmentationManager.Initialize();
        if (!PrivacyPolicy.IsCountingAllowed) return;
        AdvIdGettingModule.GetAdvId(id => IAnalyticsService.Service?.SetUserId(id)).Forget();
        CampTracker.Initialize(CampaingURL, campaign =>
        {
            _curCampaingData = campaign;
            SendCampEvent(campaign).Forget();
        }).Forget();
    }

    internal void OnAnalyticEvent(AnalyticEventBase e)
    {
        if (!PlayerProfile.IsConfigurated && !e.IsForce) return;
        LogEventData(e);
        if (PrivacyPolicy.IsCountingAllowed)
            foreach (var module in _analyticModulesDatabase)
                if (e.EventTargetModule.HasFlag(module.CurModule)) module.SendEvent(e);
        try
        {
            foreach (var postprocess in _eventPostprocesses) postprocess.OnEventPostprocess(e);
        }
        catch (Exception exception) { Log.Error(exception); }
    }

    protected override void OnCreated()
    {
        Instance = this;
        EventObserversDisposer.BindGameEventObserver<AnalyticSessionEvent>(this, OnSessionEvent);
        EventObserversDisposer.BindGameEventObserver<WindowShowEvent>(this, OnWindowShowEvent);
        EventObserversDisposer.BindGameEventObserver<WindowHideEvent>(this, e => new AnalyticEventClosedWindow(e.Window).Invoke());
        EventObserversDisposer.BindGameEventObserver<PlayerProfileInitedEvent>(this, _ => KeepCampaign());
    }

    static void OnWindowShowEvent(WindowShowEvent e)
    {
        if (e.Window is OfferWindow offer) new AnalyticEventOpenedOfferWindow(offer).Invoke();
        else new AnalyticEventOpenedWindow(e.Window).Invoke();
    }

    static void OnDayUpdate()
    {
        if (PlayerProfile.Instance.StatisticsModel.RealDaysCount is >= 7 and <= 14) TryInvokeOnce("m_retention_7_14");
    }

    // Nobody needs the lines but the game's makers.
    void LogEventData(AnalyticEventBase e)
    {
        if (ApplicationWrapper.CurEnvironment == ApplicationWrapper.Environmennt.Production) return;
        try
        {
            var text = string.Join('\n', e.GetParams().Select(pair => string.Create(CultureInfo.InvariantCulture, $"{pair.Key} : {pair.Value}")).Prepend(e.EventName));
            LogCategory.Info(text, LogCategory.Category.Analytic);
            _fileLogger.Log(text);
        }
        catch (Exception exception) { Log.Error(exception); }
    }

    // Two services expect names of their own for players who stay.
    void OnSessionEvent(AnalyticSessionEvent e)
    {
        if (!AnalyticFirebaseModule.IsInited || !PrivacyPolicy.IsCountingAllowed) return;
        if (e.Minutes >= 15) Tell(LongPlay, "fb_mobile_tutorial_completion");
        if (e.Minutes >= 30) Tell(LongerPlay, "fb_mobile_level_achieved");

        void Tell(string name, string socialName)
        {
            if (!Markers.TryCahceSingleTimeEvent(name)) return;
            _firebase.SendEvent(new(name));
            _facebook.SendEvent(new(socialName));
        }
    }

    async Task SendCampEvent(CampaingData campaign)
    {
        await Wait.Until(() => PlayerProfile.IsConfigurated);
        KeepCampaign();
        if (Markers.TryCahceSingleTimeEvent("campaign")) new AnalyticCampaignEvent(campaign).Invoke();
        var segment = new AnalyticCampaignSegmentEvent(campaign.CampaignId!);
        if (segment.EventName != "" && Markers.TryCahceSingleTimeEvent(segment.EventName)) segment.Invoke();
    }

    // The answer may come before the save or after it.
    void KeepCampaign()
    {
        if (_curCampaingData != null && RemoteSaveManager.Instance?.RemoteSaveData is { } save) save.CampaingData = _curCampaingData;
    }
}
