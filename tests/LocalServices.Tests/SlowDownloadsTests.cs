using Engine;
using LocalServices.Content;
using Qel.Vo;

namespace LocalServices.Tests;

public sealed class SlowDownloadsTests : IDisposable
{
    readonly HeadlessHost _game = new(() => new SceneObject());

    public void Dispose()
    {
        IContentDownloads.Service = null;
        BundleManager.InitializeBundles().Wait();
        _game.Dispose();
    }

    [Fact]
    public async Task Winter_comes_slowly_and_can_be_given_up()
    {
        var winter = BundlesStorage.WinterBundle;
        IContentDownloads.Service = new SlowDownloads(1, winter.Key);
        await BundleManager.InitializeBundles();
        Assert.Equal([winter], BundlesStorage.GetAllBundles().Where(bundle => !BundleManager.IsCached(bundle)));

        BundleManager.CacheBundle(winter);
        _game.Run(.5f);
        Assert.True(BundleManager.TryGetCurLoading(out var state));
        Assert.InRange(state.GetDowloadedPercents(), .4f, .6f);
        AssetDownloadRequestHolder.AbortWebRequests();
        _game.Run(1);
        Assert.False(BundleManager.IsCached(winter));

        BundleManager.CacheBundle(winter);
        _game.Run(1.1f);
        Assert.True(BundleManager.IsCached(winter));
        Assert.Empty(_game.Errors);
    }
}
