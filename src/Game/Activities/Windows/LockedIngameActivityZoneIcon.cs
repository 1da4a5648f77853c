namespace Qel.Vo;

/// <summary>Says that a zone of the camp waits for a trip.</summary>
public sealed class LockedIngameActivityZoneIcon : Component
{
    IngameActivityType _ingameActivity;

    public void Enable(IngameActivityType ingameActivityType)
    {
        _ingameActivity = ingameActivityType;
        Object.Active = true;
    }

    protected override void OnCreated() => Object.Find<ButtonWidget>()!.Click += () =>
        UIManager.Instance.Show<IngameActivityStateWindow>(new IngameActivityStateWindowArgs(null, _ingameActivity, IngameActivityState.Lock, 0, 0));
}
