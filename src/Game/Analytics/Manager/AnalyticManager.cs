namespace Qel.Vo;

/// <summary>Receives all events and passes them on to the services. Also sends events about windows, days, minutes and campaigns.</summary>
public sealed class AnalyticManager : Component
{
    const string LongPlay = "tutorial_complete", LongerPlay = "level_up";           // as the analytics service calls them

    readonly AnalyticFirebaseModule _firebase = new();
    readonly AnalyticFacebookModule _facebook = new();
    readonly AnalyticModuleBase[] _analyticModulesDatabase;
    readonly IAnalyticEventPostprocess[] _eventPostprocesses = [new AnalyticIAPEventPostprocess(), new AnalyticCvBuyPostprocess()];
    readonly AnalyticEventFileLogger _fileLogger = new();
    readonly Queue<AnalyticEventBase> _onInitEventsQueue = [];
    readonly Queue<AnalyticEventBase> _untoldEvents = [];
    bool _isListeningStarted, _isTelling, _areServicesStarted, _isCampaignAsked;
    CampaingData? _curCampaingData;

    public AnalyticManager() => _analyticModulesDatabase = [_firebase, new AnalyticAdjustModule(), _facebook];

    public static AnalyticManager? Instance { get => field.IsAlive() ? field : null; private set; }

    /// <summary>Always the production server, since campaigns lead players to the released game.</summary>
    public static Uri CampaingURL { get; } = new(RemoteSaveManager.GetEnvironmentURL(ApplicationWrapper.Environmennt.Production), "api/v1/Campaign");

    static AnalyticModel Markers => PlayerProfile.Instance.AnalyticModel;

    /// <summary>Sends the event now, or later when the tracking has started.</summary>
    public static void InvokeOrPull(AnalyticEventBase analyticEvent)
    {
        if (Instance is { _isListeningStarted: false } manager) manager._onInitEventsQueue.Enqueue(analyticEvent);
        else analyticEvent.Invoke();
    }

    /// <summary>Sends an event only once for each profile.</summary>
    public static bool TryInvokeOnce(string eventName)
    {
        if (!Markers.TryCahceSingleTimeEvent(eventName)) return false;
        new AnalyticEventBase(eventName).Invoke();
        return true;
    }

    /// <summary>Called when the player's profile is loaded.</summary>
    public void StartEventsTracking()
    {
        AnalyticSessionManager.Configurate();
        this.On<DayUpdateEvent>(_ => OnDayUpdate());
        _isListeningStarted = true;
        if (PlayerProfile.Instance.StatisticsModel.IsDayUpdated) OnDayUpdate();
        new AnalyticAppOpenEvent().Invoke();
        while (_onInitEventsQueue.TryDequeue(out var waiting)) waiting.Invoke();
    }

    /// <summary>Starts to find out which campaign brought the player.</summary>
    public void StartCampaingn()
    {
        CampaignSegmentationManager.Initialize();
        _isCampaignAsked = PrivacyPolicy.IsCountingAllowed;
        if (!_isCampaignAsked) return;
        AdvIdGettingModule.GetAdvId(id => IAnalyticsService.Service?.SetUserId(id)).Forget();
        CampTracker.Initialize(CampaingURL, campaign =>
        {
            _curCampaingData = campaign;
            if (PlayerProfile.IsConfigurated) TellCampaign();
        }).Forget();
    }

    internal void OnAnalyticEvent(AnalyticEventBase e)
    {
        if (!PlayerProfile.IsConfigurated && !e.IsForce) return;
        LogEventData(e);
        _untoldEvents.Enqueue(e);
        TellServices().Forget();
        try
        {
            foreach (var postprocess in _eventPostprocesses) postprocess.OnEventPostprocess(e);
        }
        catch (Exception exception) { Log.Error(exception); }
    }

    protected override void OnCreated()
    {
        Instance = this;
        this.On<AnalyticSessionEvent>(OnSessionEvent);
        this.On<WindowShowEvent>(OnWindowShowEvent);
        this.On<WindowHideEvent>(e => new AnalyticEventClosedWindow(e.Window).Invoke());
        this.On<PlayerProfileInitedEvent>(_ => TellCampaign());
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

    // Keeps the first events until the player's consent is known. The services start only after the player has agreed.
    async Task TellServices()
    {
        if (_isTelling || !PrivacyPolicy.IsInitialized()) return;
        _isTelling = true;
        if (PrivacyPolicy.IsCountingAllowed && !_areServicesStarted)
        {
            _areServicesStarted = true;
            foreach (var module in _analyticModulesDatabase)
            {
                try { await module.Initialize(); }
                catch (Exception exception) { Log.Error(exception); }
            }
        }
        while (_untoldEvents.TryDequeue(out var e))
            if (PrivacyPolicy.IsCountingAllowed)
                foreach (var module in _analyticModulesDatabase)
                    if (e.EventTargetModule.HasFlag(module.CurModule)) module.SendEvent(e);
        _isTelling = false;
    }

    // Logs events only for developers.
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

    // Reports long sessions to two services, under the names that they require.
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

    // Runs for each new profile. A player who is not counted gets the usual segment, since his campaign is not looked up.
    void TellCampaign()
    {
        if (_curCampaingData is not { } campaign)
        {
            if (!_isCampaignAsked) Markers.TryCahceSingleTimeEvent(CampaignSegmentationManager.Usual);
            return;
        }
        RemoteSaveManager.Instance?.RemoteSaveData?.CampaingData = campaign;
        if (Markers.TryCahceSingleTimeEvent("campaign")) new AnalyticCampaignEvent(campaign).Invoke();
        var segment = new AnalyticCampaignSegmentEvent(campaign.CampaignId!);
        if (segment.EventName != "" && Markers.TryCahceSingleTimeEvent(segment.EventName)) segment.Invoke();
    }
}
