namespace Qel.Vo;

/// <summary>Says that a zone of the camp waits for a trip.</summary>
public sealed partial class LockedIngameActivityZoneIcon : Component
{
    IngameActivityType _ingameActivity;

    public void Enable(IngameActivityType ingameActivityType)
    {
        _ingameActivity = ingameActivityType;
        Object.Active = true;
    }
}
