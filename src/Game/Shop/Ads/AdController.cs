namespace Qel.Vo;

public static partial class AdController
{
    public static bool IsAdForFree => default;

    public static void TryInit() { }

    /// <summary>Until there are videos, whoever asks for one has seen it.</summary>
    public static void ShowRewardedVideo(Action action, string placement) => action();

    public static void TryChangeCacheVideoState() { }

    /// <summary>An offer to watch a video is seen.</summary>
    public static void InvokeAdAnalyticEvent(AdViewType adType) { }
}
