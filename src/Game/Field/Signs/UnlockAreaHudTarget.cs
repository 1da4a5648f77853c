namespace Qel.Vo;

/// <summary>Lets an arrow point at the sign while opening land is new to the player.</summary>
public sealed class UnlockAreaHudTarget : Component, IHudTarget
{
    const float ArrowOffset = 2.1f;

    public required UnlockAreaContainer _unlockAreaContainer { internal get; init; }
    [Inject] internal FieldHudContainer _hudContainer = null!;

    public Vector3 HudItemWorldPosition => Object.WorldPosition + new Vector3(0, ArrowOffset, 0);

    public void TryStartHint()
    {
        if (OnboardingController.CanShowUnlockButtonArrow) ShowArrow();
    }

    /// <summary>Shows the arrow when the land can be opened, until it is opened.</summary>
    internal void ShowArrow()
    {
        if (_unlockAreaContainer is not { IsAbleToUnlock: true, IsPrime: false } || _hudContainer.TargetHaveAnyHud(this)) return;
        var arrow = _hudContainer.GetHudWidget<HudArrow>();
        // The arrow has no label, since the sign itself says what to do.
        arrow.SetLabel(null);
        arrow.Configurate(this);
    }

    protected override void OnEnabled()
    {
        this.On<LevelBecamePlayableEvent>(_ => TryStartHint());
        this.On<MaxBirdpowerRaisedEvent>(_ => TryStartHint());
        TryStartHint();
    }

    protected override void OnDisabled()
    {
        _hudContainer.ReturnHudsForTarget(this);
        EventObserversDisposer.ClearEventObservers(this);
    }
}
