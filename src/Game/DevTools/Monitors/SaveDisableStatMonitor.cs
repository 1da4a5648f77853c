namespace Qel.Vo;

public sealed class SaveDisableStatMonitor : StatMonitorBase
{
    [Inject] internal SaveListenerBase? _saveListener;

    protected override string Value => $"Saves: {(_saveListener is { IsDisabled: false } ? "on" : "off")}";
}
