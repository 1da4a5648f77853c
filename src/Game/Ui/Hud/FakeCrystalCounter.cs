namespace Qel.Vo;

/// <summary>A crystal counter that runs to a given number. That number can be ahead of the crystals that the player already has.</summary>
public sealed partial class FakeCrystalCounter : Component, IAnimationCallbackReceiver
{
    const float CountSeconds = 1;

    int _visualCount;
    float _shown;

    /// <summary>The price of what is chosen but not yet paid. The counter shows what will be left.</summary>
    internal int Reserved
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            UpdateValues();
        }
    }

    int Crystals => PlayerProfile.Instance.ResourcesModel[ResourceType.Crystal] - Reserved;

    public void UpdateCrystals(int newCount)
    {
        _shown = _visualCount;
        _visualCount = newCount;
        Tween.KillAll(this);
        Tween.Value(this, () => _shown, Show, newCount, CountSeconds).Unscaled();
    }

    public void UpdateValues() => UpdateCrystals(Crystals);

    protected override void OnCreated()
    {
        _infoWindowOpenButton?.Click += () => UIManager.Instance.Show<StoreWindow>(new StoreWindowArgs(IsAutoShow: false));
        this.On<ResourceUpdateEvent>(_ =>
        {
            if (Crystals < _visualCount) UpdateCrystals(Crystals);
            else if (Crystals > _visualCount && Object.IsAwake) AnimationTargets.CountWhatDoesNotFly(this);
        });
    }

    // Crystals that are still flying here are added when they arrive.
    protected override void OnEnabled()
    {
        Tween.KillAll(this);
        if (Object.Find<AnimationTarget>() is not { Flights: > 0 }) _visualCount = Crystals;
        Show(_visualCount);
    }

    void Show(float count) => _countText.Content = ResourceItem.Amount((int)(_shown = count));
}
