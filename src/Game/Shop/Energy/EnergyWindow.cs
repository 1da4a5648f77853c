namespace Qel.Vo.UI;

/// <summary>Shows when energy comes back, and sells it for crystals. While energy is unlimited it sells nothing.</summary>
[Window("Ui/EnergyWindow", WindowType.Window, 0)]
public sealed partial class EnergyWindow : Window
{
    const int MoreThanFits = 1000;

    [Inject] internal SaveListenerBase _saveListener = null!;
    [Inject] internal TutorialManager _tutorialManager = null!;
    int _cost;

    static EnergyManager Energy => EnergyManager.Instance!;
    static bool IsFree => PlayerProfile.Instance.BonusModel.HaveActiveBonus(BonusType.infinite_energy);

    public override void UpdateWindow()
    {
        if (IsFree) _infinityState.Enable(this);
        else _infinityState.Disable();
        Refresh();
    }

    // When a player with too little energy closes the window, a tutorial tells once that the camp needs none.
    public override void Hide(bool isClosed)
    {
        if (isClosed && Arguments is EnergyWindowArg { IsEnergyNotEnough: true }) _tutorialManager.TeachOnce(ContextTutors.PlayCampWhileNoEnergy);
        base.Hide(isClosed);
    }

    public void BuyEnergy()
    {
        if (_cost <= 0 || IsFree || !PlayerProfile.Instance.ResourcesModel.SubtractResource(ResourceType.Crystal, _cost)) return;
        new AnalyticSpendVirtualCurrency(ResourceType.Crystal, _cost, "energy", "buy_energy").Invoke();
        Energy.ChangeEnergy(MoreThanFits, auto: false);
        _saveListener.StartSaveProcess(false).Forget();
        UIManager.Instance.Hide();
    }

    protected override void OnCreated()
    {
        _refillButton.Click += BuyEnergy;
        this.On<TimeTickEvent>(OnTimeTick);
        this.On<BonusAddedEvent>(OnBonusAdded);
    }

    void OnTimeTick(TimeTickEvent e)
    {
        if (IsShown) Refresh();
    }

    void OnBonusAdded(BonusAddedEvent e)
    {
        if (e.BonusType == BonusType.infinite_energy && IsShown) UpdateWindow();
    }

    void Refresh()
    {
        _titleText.Content = Localization.Translate(IsFree ? "[win_energy_free_title]" : Arguments is EnergyWindowArg { IsEnergyNotEnough: true } ? "[no_more_energy]" : "[energy_title]");
        UpdateTimerText();
        UpdateCost();
        UpdateProgress();
    }

    void UpdateTimerText() => _timerText.Content = Energy.IsFull
        ? Localization.Translate("[energy_window_filled]", TimeController.SecondsToComponentsString(Energy.RefillPointTime))
        : Localization.Translate("[energy_window_timer]", TimeController.SecondsToHMSString(Energy.SecondsToGain, TimeController.TimeFormat.DependsOnTimeClamped));

    void UpdateCost()
    {
        _cost = IsFree ? 0 : Math.Max(0, Energy.EnergyRefillPrice * (Energy.MaxAutoRefilledEnergy - Energy.CurEnergy));
        _costText.ShowPrice(ResourceType.Crystal, _cost);
        _refillButton.Interactable = _cost > 0;
    }

    void UpdateProgress()
    {
        // When a level needs more energy than there is, the bar fills up to that amount.
        var goal = Arguments is EnergyWindowArg { Needed: var needed } && needed > Energy.CurEnergy ? needed : Energy.MaxAutoRefilledEnergy;
        _progressText.Content = $"{Energy.CurEnergy}/{goal}";
        _slider.Value = Energy.CurEnergy / (float)goal;
        _priceState.Active = !IsFree;
        var isAwake = IsFree || Energy.IsFull;
        (_birdsAwake.Active, _birdsAsleep.Active) = (isAwake, !isAwake);
    }
}
