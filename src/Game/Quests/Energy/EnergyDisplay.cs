namespace Qel.Vo;

/// <summary>How much energy there is, or how long it costs nothing.</summary>
public sealed partial class EnergyDisplay : Component
{
    const float CountSeconds = 1;

    float _shown;

    internal Text EnergyText => _energyText;

    static bool IsFree => PlayerProfile.Instance.BonusModel.HaveActiveBonus(BonusType.infinite_energy);

    protected override void OnStarted()
    {
        EventObserversDisposer.BindGameEventObserver<OnEnergyChanged>(this, OnChanged);
        EventObserversDisposer.BindGameEventObserver<BonusAddedEvent>(this, e =>
        {
            if (e.BonusType == BonusType.infinite_energy) UpdateState();
        });
        EventObserversDisposer.BindGameEventObserver<TimeTickEvent>(this, _ =>
        {
            if (!IsFree) _infinityState.Disable();
        });
        if (EnergyManager.Instance is { } energy) Show(energy.CurEnergy, energy.MaxAutoRefilledEnergy);
        UpdateState();
    }

    protected override void OnDestroyed()
    {
        EventObserversDisposer.ClearEventObservers(this);
        _infinityState.Disable();
    }

    void OnChanged(OnEnergyChanged e)
    {
        Tween.KillAll(this);
        var most = EnergyManager.Instance!.MaxAutoRefilledEnergy;
        if (e.Auto)
        {
            Show(e.EnergyCount, most);
            return;
        }
        if (!IsFree) _infinityState.Disable();
        _shown = e.PrevEnergy;
        Tween.Value(this, () => _shown, value => Show((int)(_shown = value), most), e.EnergyCount, CountSeconds).Unscaled().OnComplete(UpdateState);
    }

    void Show(int energy, int most) => _energyText.Content = $"{energy}/{most}";

    void UpdateState()
    {
        if (IsFree) _infinityState.Enable(this);
        else _infinityState.Disable();
    }
}
