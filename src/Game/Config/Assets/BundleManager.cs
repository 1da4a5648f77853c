using System.Diagnostics.CodeAnalysis;
using R3;

namespace Qel.Vo;

/// <summary>Knows which art bundles are on this machine, and downloads missing ones.</summary>
public static class BundleManager
{
    public sealed class BundleState
    {
        public enum LoadingState { None, Loading, Loaded, Error, Cancel }

        public bool IsCached { get; set; } = true;
        public ContentDownload? LoadingProcess { get; internal set; }
        public long BundleLoadSize { get; set; }
        public ReactiveProperty<LoadingState> CurLoadingState { get; } = new();

        public float GetDowloadedPercents() => LoadingProcess switch
        {
            null => 1,
            { Status: ContentDownload.DownloadStatus.Failed } => 0,
            var download => download.Progress,
        };
    }

    static Dictionary<string, BundleState> _bundleStates = [];
    static bool _isNeedToHardUpdateBundles;

    public static Task InitializeBundles() => InitializeBundles(BundlesStorage.GetAllBundles());

    public static void SetNeedUpdateToggle(int prevVersion) =>
        _isNeedToHardUpdateBundles = prevVersion < ApplicationWrapper.VersionStringToNumber(BundlesStorage.BundlesHardUpdateVersion);

    /// <summary>Also true for unknown bundles.</summary>
    public static bool IsCached(BundleInfo bundle) => _bundleStates.GetValueOrDefault(bundle.Key) is not { IsCached: false };

    public static BundleState GetBundleState(string key) => _bundleStates[key];

    public static bool TryGetCurLoading([NotNullWhen(true)] out BundleState? curLoading) =>
        (curLoading = _bundleStates.Values.FirstOrDefault(state => state.LoadingProcess != null)) != null;

    public static void CacheBundle(BundleInfo bundle)
    {
        if (IsCached(bundle)) return;
        var state = _bundleStates[bundle.Key];
        if (state.CurLoadingState.Value != BundleState.LoadingState.Loading) StartDownload(bundle.Key, state).Forget();
    }

    internal static async Task InitializeBundles(IEnumerable<BundleInfo> bundles)
    {
        _bundleStates = [];
        foreach (var bundle in bundles)
        {
            var state = new BundleState();
            if (!_bundleStates.TryAdd(bundle.Key, state))
            {
                Log.Error($"Duplicated bundle {bundle.Key}");
                continue;
            }
            if (IContentDownloads.Service is { } service) state.BundleLoadSize = await service.GetDownloadSize(bundle.Key);
            state.IsCached = state.BundleLoadSize == 0 && (bundle.IsLocal || !_isNeedToHardUpdateBundles);
            Log.Info($"[BundleManager] Init bundle {bundle.Key} {state.IsCached}");
        }
    }

    static async Task StartDownload(string key, BundleState state)
    {
        Log.Info($"[BundleManager] Start Bundle loading {key}");
        var download = state.LoadingProcess = Begin(key);
        AssetDownloadRequestHolder.Add(download);
        state.CurLoadingState.Value = BundleState.LoadingState.Loading;
        new AnalyticBundleLoadEvent(key).Invoke();
        BundleLoadWidget.Instance?.TryUpdateLoad();

        var status = await download.End;
        state.IsCached = status == ContentDownload.DownloadStatus.Succeeded;
        state.CurLoadingState.Value = status switch
        {
            ContentDownload.DownloadStatus.Succeeded => BundleState.LoadingState.Loaded,
            ContentDownload.DownloadStatus.Failed => BundleState.LoadingState.Error,
            ContentDownload.DownloadStatus.Aborted => BundleState.LoadingState.Cancel,
            _ => BundleState.LoadingState.None,
        };
        new AnalyticBundleLoadEvent(key, status == ContentDownload.DownloadStatus.Aborted ? "Failed" : $"{status}").Invoke();
        state.LoadingProcess = null;
        if (!state.IsCached && UIManager.Instance.IsWindowShown<LoadBundleInfoPopup>()) BundleLoadWidget.Instance?.SetBubbleActive(false);
    }

    static ContentDownload Begin(string key)
    {
        if (IContentDownloads.Service is { } service) return service.Download(key);
        var installed = new ContentDownload { Progress = 1 };
        installed.Finish(ContentDownload.DownloadStatus.Succeeded);
        return installed;
    }
}
