namespace Qel.Vo;

/// <summary>Shows the energy, or the remaining time while it is unlimited.</summary>
public sealed partial class EnergyDisplay : Component, IAnimationCallbackReceiver
{
    const float CountSeconds = 1;

    float _shown;

    internal Text EnergyText => _energyText;

    static bool IsFree => PlayerProfile.Instance.BonusModel.HaveActiveBonus(BonusType.infinite_energy);

    public void UpdateValues()
    {
        var energy = EnergyManager.Instance!;
        Tween.KillAll(this);
        Tween.Value(this, () => _shown, value => Show(value, energy.MaxAutoRefilledEnergy), energy.CurEnergy, CountSeconds).Unscaled().OnComplete(UpdateState);
    }

    protected override void OnStarted()
    {
        this.On<OnEnergyChanged>(OnChanged);
        this.On<BonusAddedEvent>(e =>
        {
            if (e.BonusType == BonusType.infinite_energy) UpdateState();
        });
        this.On<TimeTickEvent>(_ =>
        {
            if (!IsFree) _infinityState.Disable();
        });
        if (EnergyManager.Instance is { } energy) Show(energy.CurEnergy, energy.MaxAutoRefilledEnergy);
        UpdateState();
    }

    protected override void OnDestroyed() => _infinityState.Disable();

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
        if (e.EnergyCount > e.PrevEnergy) AnimationTargets.CountWhatDoesNotFly(this);
        else UpdateValues();
    }

    void Show(float energy, int most)
    {
        _shown = energy;
        _energyText.Content = $"{(int)energy}/{most}";
    }

    void UpdateState()
    {
        if (IsFree) _infinityState.Enable(this);
        else _infinityState.Disable();
    }
}
