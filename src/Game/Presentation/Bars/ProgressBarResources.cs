namespace Qel.Vo;

/// <summary>Follows what is spent and how much there is room for. What is gained arrives with its flight.</summary>
public sealed partial class ProgressBarResources : ProgressBarBase
{
    protected override void OnStarted()
    {
        EventObserversDisposer.BindGameEventObserver<ResourceUpdateEvent>(this, OnResourceUpdate);
        base.OnStarted();
    }

    protected override void OnEnabled()
    {
        UpdateValues();
        DisplayChanges(immediately: true);
    }

    void OnResourceUpdate(ResourceUpdateEvent e)
    {
        if (e.Type != ResourceType || (CurrentMax == GetMaxValue() && GetCurrentValue() >= CurrentValue)) return;
        UpdateValuesAnimated(immediately: false);
    }
}
