namespace Qel.Vo;

public sealed class UserGroupMonitor : StatMonitorBase
{
    protected override string Value => $"BundleGroup:{ConfigGroupStorageWrapper.GetGroupForParam("bundle_value")} RewardGroup{ConfigGroupStorageWrapper.GetGroupForParam("ingame_rewards")}";
}
