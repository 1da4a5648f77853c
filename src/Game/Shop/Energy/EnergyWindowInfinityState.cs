namespace Qel.Vo.UI;

/// <summary>The state of the energy window while energy is unlimited. It shows how long that lasts.</summary>
public sealed class EnergyWindowInfinityState : EnergyWindowStateBase
{
    readonly Text _timerText = Label("47:12");
    internal readonly SceneObject _abovePart, _underPart;

    public EnergyWindowInfinityState()
    {
        var full = Bar(Art.ui_fill_sun).Height(42);
        full.Value = full.Most;
        _abovePart = full.Holding([_timerText.Fill()]).Hidden();
        _underPart = Column(12, [Note("[win_energy_free_text]").Height(24), Alone(MainButton("[win_energy_free_button]").Size(304, 84).With(new CloseButton()))]).Hidden();
    }

    public override void Enable(EnergyWindow window)
    {
        base.Enable(window);
        SetShown(true);
        EventObserversDisposer.ClearEventObservers(this);
        this.On<TimeTickEvent>(_ => OnSecondTick());
        OnSecondTick();
    }

    public override void Disable()
    {
        EventObserversDisposer.ClearEventObservers(this);
        SetShown(false);
    }

    void SetShown(bool isShown) => (_abovePart.Active, _underPart.Active) = (isShown, isShown);

    void OnSecondTick()
    {
        if (PlayerProfile.Instance.BonusModel.GetBonusItem(BonusType.infinite_energy) is { } bonus)
            _timerText.Content = TimeController.SecondsToHMSString(TimeController.TimestampLeft(bonus.EndTimestamp), TimeController.TimeFormat.DependsOnTimeClamped);
        else Disable();
    }
}
