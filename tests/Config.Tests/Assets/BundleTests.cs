using static Qel.Vo.BundleManager.BundleState;
using static Qel.Vo.ContentDownload;

namespace Config.Tests.Assets;

public sealed class BundleTests : IDisposable
{
    static readonly BundleInfo _isle = new("isle"), _reef = new("reef"), _meadow = new("meadow", IsLocal: true);

    readonly HeadlessHost _game = new(() => new SceneObject());
    readonly Mail _mail = new();
    readonly List<string> _told = [];

    public BundleTests() => this.On<AnalyticBundleLoadEvent>(e => _told.Add($"{e.BundleName} {e.LoadStatus}"));

    public void Dispose()
    {
        EventObserversDisposer.ClearEventObservers(this);
        AssetDownloadRequestHolder.AbortWebRequests();
        (IContentDownloads.Service, BundlesStorage.BundlesHardUpdateVersion) = (null, "0.0.0");
        BundleManager.SetNeedUpdateToggle(0);
        BundleManager.InitializeBundles([]).Wait();
        _game.Dispose();
    }

    /// <summary>Downloads that end when and how a test says.</summary>
    sealed class Mail : IContentDownloads
    {
        internal Dictionary<string, long> Missing = [];
        internal List<ContentDownload> Underway = [];

        public Task<long> GetDownloadSize(string label) => Task.FromResult(Missing.GetValueOrDefault(label));

        public ContentDownload Download(string label)
        {
            Underway.Add(new());
            return Underway[^1];
        }
    }

    async Task Begin(params string[] missing)
    {
        IContentDownloads.Service = _mail;
        _mail.Missing = missing.ToDictionary(label => label, _ => 1000L);
        await BundleManager.InitializeBundles([_isle, _reef, _meadow]);
    }

    [Fact]
    public async Task All_is_there_without_a_service()
    {
        Assert.True(BundleManager.IsCached(_isle));                     // also before the bundles are initialized
        await BundleManager.InitializeBundles();
        Assert.All(BundlesStorage.GetAllBundles(), bundle => Assert.True(BundlesHelper.IsNeededBundleLoaded(bundle, out _)));
        Assert.Distinct(BundlesStorage.GetAllBundles().Select(bundle => bundle.Key));
        Assert.Throws<ArgumentOutOfRangeException>(() => BundlesStorage.GetBiomeBundle(Biome.Camp));
    }

    [Fact]
    public async Task A_new_version_loads_all_but_the_local_art()
    {
        BundlesStorage.BundlesHardUpdateVersion = "2.1.0";
        BundleManager.SetNeedUpdateToggle(ApplicationWrapper.VersionStringToNumber("2.0.9"));
        await BundleManager.InitializeBundles([_isle, _meadow, _isle]);
        Assert.Equal((false, true), (BundleManager.IsCached(_isle), BundleManager.IsCached(_meadow)));
        Assert.Equal("Duplicated bundle isle", Assert.Single(_game.Errors));
        Assert.True(BundlesHelper.IsNeededBundleLoaded(_isle, out _));  // it is installed, so the game goes on
        Assert.Equal(["isle started", "isle Succeeded"], _told);
    }

    [Theory]
    [InlineData(DownloadStatus.Succeeded, true, LoadingState.Loaded, "Succeeded")]
    [InlineData(DownloadStatus.Failed, false, LoadingState.Error, "Failed")]
    [InlineData(DownloadStatus.Aborted, false, LoadingState.Cancel, "Failed")]
    public async Task A_download_ends(DownloadStatus status, bool isThere, LoadingState shown, string told)
    {
        await Begin("isle", "reef");
        var state = BundleManager.GetBundleState("isle");
        Assert.Equal((1000, LoadingState.None, 1f), (state.BundleLoadSize, state.CurLoadingState.Value, state.GetDowloadedPercents()));

        Assert.False(BundlesHelper.IsNeededBundleLoaded(_isle, out var shownTo));
        Assert.Same(state, shownTo!.BundleState);
        Assert.False(BundlesHelper.IsNeededBundleLoaded(_reef, out shownTo));
        Assert.Same(state, shownTo!.BundleState);                       // the reef waits for the same download
        BundleManager.CacheBundle(_isle);
        _mail.Underway.Single().Progress = .25f;
        Assert.Equal((LoadingState.Loading, .25f), (state.CurLoadingState.Value, state.GetDowloadedPercents()));

        if (status == DownloadStatus.Aborted) AssetDownloadRequestHolder.AbortWebRequests();
        else _mail.Underway[0].Finish(status);
        Assert.Equal((isThere, shown, false), (BundleManager.IsCached(_isle), state.CurLoadingState.Value, BundleManager.TryGetCurLoading(out _)));
        Assert.Equal(["isle started", $"isle {told}"], _told);

        BundleManager.CacheBundle(_isle);                               // starts a failed download again
        Assert.Equal(isThere ? 1 : 2, _mail.Underway.Count);
    }
}
