namespace Qel.Vo;

/// <summary>A sign on a zone of the camp that opens only with a thing from a trip.</summary>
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
