namespace Qel.Vo;

/// <summary>The counter of one resource. Spending and new limits show at once; earned amounts are added when their icons have flown there.</summary>
public sealed partial class ProgressBarResources : ProgressBarBase
{
    protected override void OnStarted()
    {
        this.On<ResourceUpdateEvent>(OnResourceUpdate);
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
