using R3;

namespace Qel.Vo;

public static class BundleManager
{
    public sealed class BundleState
    {
        public enum LoadingState { None, Loading, Loaded, Error, Cancel }

        public bool IsCached { get; set; } = true;
        public long BundleLoadSize { get; set; }
        public ReactiveProperty<LoadingState> CurLoadingState { get; } = new();

        public float GetDowloadedPercents() => 1;
    }

    public static Task InitializeBundles() => Task.CompletedTask;

    public static void SetNeedUpdateToggle(int prevVersion) { }

    public static bool IsCached(BundleInfo bundle) => true;

    public static void CacheBundle(BundleInfo bundle) { }
}
