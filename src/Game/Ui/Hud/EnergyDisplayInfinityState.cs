namespace Qel.Vo;

/// <summary>Shows a golden counter with the remaining time while energy is free.</summary>
public sealed class EnergyDisplayInfinityState : EnergyDisplayStateBase
{
    internal Picture _goldBar = null!;
    internal Text _timerText = null!;

    public override void Enable(EnergyDisplay energyDisplay)
    {
        base.Enable(energyDisplay);
        SetShown(true);
        EventObserversDisposer.ClearEventObservers(this);
        this.On<TimeTickEvent>(_ => UpdateTime());
        UpdateTime();
    }

    public override void Disable()
    {
        EventObserversDisposer.ClearEventObservers(this);
        if (this.IsAlive()) SetShown(false);
    }

    void SetShown(bool isShown)
    {
        (_goldBar.Object.Active, _timerText.Object.Active) = (isShown, isShown);
        if (_energyDisplay.IsAlive()) _energyDisplay.EnergyText.Object.Active = !isShown;
    }

    void UpdateTime()
    {
        if (PlayerProfile.Instance.BonusModel.GetBonusItem(BonusType.infinite_energy) is { } bonus)
            _timerText.Content = TimeController.SecondsToHMSString(TimeController.TimestampLeft(bonus.EndTimestamp), TimeController.TimeFormat.DependsOnTimeClamped);
        else Disable();
    }
}
