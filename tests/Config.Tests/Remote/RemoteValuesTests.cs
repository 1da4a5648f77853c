namespace Config.Tests;

public sealed class RemoteValuesTests : IDisposable
{
    readonly HeadlessHost _host = new(() => new SceneObject());
    readonly Service _service = new();
    readonly GameEventObserver<FirebaseConfigsUpdateEvent> _observer;
    readonly List<string> _log = [];
    int _updates;

    public RemoteValuesTests()
    {
        IRemoteConfiguration.Service = _service;
        var before = Log.Handler;
        Log.Handler = (kind, text, exception) =>
        {
            _log.Add(text);
            before(kind, text, exception);
        };
        _observer = new(_ => _updates++);
    }

    public void Dispose()
    {
        IRemoteConfiguration.Service = null;
        _observer.Unsubscribe();
        _host.Dispose();
    }

    [Fact]
    public void Defaults_answer_for_a_service_that_knows_nothing_or_cannot_be_reached()
    {
        _service.Answer.SetException(new IOException("no network"));
        Start();
        Assert.Equal("default", FirebaseConfigs.GetConfig(FirebaseConfigs.AudienceId).StringValue);
        Assert.True(FirebaseConfigs.GetConfig("battery_save_mode_enabled").BooleanValue);
        Assert.Equal((0, 0), (ConfigGroupStorageWrapper.GetGroupForParam("bundle_value"), ConfigGroupStorageWrapper.GetGroupForParam("ingame_rewards")));
        Assert.Equal("true", _service.Defaults["fb_events"]);
        Assert.Contains(_log, line => line.Contains("no network"));

        Assert.False(FirebaseConfigs.TryGetConfig("drop_override", out _));
        Assert.Throws<KeyNotFoundException>(() => FirebaseConfigs.GetConfig("Birdhouse"));
        Assert.Contains("Value from firebase for key Birdhouse not found", _log);

        _service.Answer = new();
        _service.Answer.SetResult();
        _service.Values["Birdhouse"] = "7";
        FirebaseConfigs.ReloadConfigs();
        _host.WaitFor(() => _updates == 1);
        Assert.Equal(7, FirebaseConfigs.GetConfig("Birdhouse").LongValue);
    }

    [Fact]
    public void The_start_waits_five_seconds_and_late_values_hold_from_the_next_reload_on()
    {
        _service.Values["bundle_value"] = "4294967297";
        var start = FirebaseConfigs.Initialize();
        _host.WaitFor(() => _service.Fetches == 1);
        FirebaseConfigs.ReloadConfigs();
        _host.Run(4.9f);
        Assert.False(start.IsCompleted);
        _host.Run(.2f);
        Assert.True(start.IsCompleted);
        Assert.Contains("FirebaseRemoteConfigs Fetch more than 5 will be skipped for this session", _log);
        FirebaseConfigs.ReloadConfigs();
        Assert.Equal(1, _service.Fetches);

        _service.Answer.SetResult();
        _host.Run(.1f);
        Assert.Equal((0, 0), (_updates, ConfigGroupStorageWrapper.GetGroupForParam("bundle_value")));
        FirebaseConfigs.ReloadConfigs();
        _host.Run(.1f);
        Assert.Equal((1, 1), (_updates, ConfigGroupStorageWrapper.GetGroupForParam("bundle_value")));
    }

    [Fact]
    public void A_value_of_the_wrong_kind_is_named_and_the_default_holds()
    {
        _service.Answer.SetResult();
        foreach (var (key, text) in new[] { ("market_optimize", "often"), ("fb_events", "2"), ("ingame_rewards", "1.5"), ("audience_id", "2") }) _service.Values[key] = text;
        Start();
        Assert.Equal((0L, true, 0), (FirebaseConfigs.GetConfig("market_optimize").LongValue, FirebaseConfigs.GetConfig("fb_events").BooleanValue, ConfigGroupStorageWrapper.GetGroupForParam("ingame_rewards")));
        Assert.Equal("2", FirebaseConfigs.GetConfig(FirebaseConfigs.AudienceId).StringValue);
        Assert.Equal(["market_optimize", "fb_events", "ingame_rewards"], _log.Where(line => line.Contains("wrong kind")).Select(line => line.Split(" of ")[1].Split(' ')[0]));
    }

    [Fact]
    public void A_service_that_is_slow_to_take_new_defaults_holds_up_nobody()
    {
        _service.TakesDefaults = new TaskCompletionSource();
        FirebaseConfigs.AddDefault("market_optimize", 3);
        var apply = new FirebaseApply().Apply();
        FirebaseConfigs.AddDefault("market_optimize", 0);
        _host.Run(.9f);
        Assert.False(apply.IsCompleted);
        _host.Run(.2f);
        Assert.True(apply.IsCompletedSuccessfully);
        _service.TakesDefaults.SetResult();
        _host.WaitFor(() => _service.Defaults.Count > 0);
        Assert.Equal("3", _service.Defaults["market_optimize"]);
    }

    void Start()
    {
        var start = FirebaseConfigs.Initialize();
        _host.WaitFor(() => start.IsCompleted);
    }

    sealed class Service : IRemoteConfiguration
    {
        Dictionary<string, string> _active = [];

        public Dictionary<string, string> Values { get; } = [];
        public IReadOnlyDictionary<string, string> Defaults { get; private set; } = new Dictionary<string, string>();
        public TaskCompletionSource Answer { get; set; } = new();
        public TaskCompletionSource? TakesDefaults { get; set; }
        public int Fetches { get; private set; }
        public IEnumerable<string> Keys => _active.Keys;

        public async Task SetDefaults(IReadOnlyDictionary<string, string> defaults)
        {
            if (TakesDefaults != null) await TakesDefaults.Task;
            Defaults = defaults;
        }

        public Task Fetch()
        {
            Fetches++;
            return Answer.Task;
        }

        public Task<bool> FetchAndActivate()
        {
            _active = new(Values);
            return Task.FromResult(_active.Count > 0);
        }

        public string? Find(string key) => _active.GetValueOrDefault(key) ?? Defaults.GetValueOrDefault(key);
    }
}
