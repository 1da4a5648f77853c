namespace Qel.Vo;

/// <summary>The sign at a trip's place in the camp. It shows how many bird points the trip still needs.</summary>
public sealed class UnlockAreaIngameActivity : Component
{
    const int ZoneIdForBalloon = 6;

    public required AnimalPowerLockStatus _powerLockBlock { internal get; init; }
    [Inject] internal BirdPointModel _birdPointModel = null!;
    IngameActivityType _ingameActivityType;
    int _madagascarRequiredAmount;

    public int RequiredAmount { get; private set; }
    public int CurrentAmount { get; private set; }

    public void Init(IngameActivityType ingameActivityType, Action openWindow)
    {
        _ingameActivityType = ingameActivityType;
        _powerLockBlock.OnClick += openWindow;
        _madagascarRequiredAmount = ZonesConfigStorage.Instance.GetZone(ZoneIdForBalloon)?.Animal_points ?? 0;
        this.On<BirdPointUpdateEvent>(_ => UpdateValues());
        UpdateValues();
    }

    public void CleanEvent() => EventObserversDisposer.ClearEventObservers(this);

    void UpdateValues()
    {
        if (IngameActivityConfigStorage.Instance.GetIngameActivityConfig(_ingameActivityType) is not { } row) return;
        RequiredAmount = _ingameActivityType == IngameActivityType.Madagascar ? _madagascarRequiredAmount : row.ConditionAnimalPower;
        CurrentAmount = _birdPointModel.BirdPoints;
        _powerLockBlock.SetRequiredAmount(RequiredAmount).SetCurrentAmount(CurrentAmount);
        // A trip that was available once stays so, even when the player sells birds later.
        Object.Active = CurrentAmount < RequiredAmount && PlayerProfile.Instance.IngameActivityModel.GetIngameActivityInfo(_ingameActivityType) == null;
    }
}
