namespace Qel.Vo;

public sealed class SaveProcessStatMonitor : StatMonitorBase
{
    [Inject] internal SaveListenerBase? _saveListener;

    protected override string Value => $"Saving: {(_saveListener is { IsSaving: true } ? "now" : "no")}";
}
