namespace Qel.Vo;

public sealed class AdTypeCountMonitor : StatMonitorBase
{
    protected override string Value => $"Ad button: {Left(AdViewType.AdButton)} Other: {Left(AdViewType.CampBubble)}";

    static int Left(AdViewType type) => PlayerProfile.Instance.AdModel.GetCurrentCount(type);
}
