namespace Qel.Vo;

/// <summary>A window in the dark over one thing. A press there does what the lesson wants, or else what the thing does.</summary>
public sealed class TutorialClickMask : TutorialMaskBase, ILateFrame
{
    const float LineWidth = 6;

    readonly ButtonWidget _maskButton = Touch([]);
    readonly Shape _line = new() { LetsTouchesThrough = true };
    Func<Component?> _target = () => null;
    Action? _clickCallback;

    public TutorialClickMask()
    {
        Build(new SceneObject(new OverlayCanvasSortingOrder(SortOrderGroup.Tutorial), [_line.Fill(), _maskButton]));
        _maskButton.HeldSize = 1;
        // Nobody begins anything while the player looks elsewhere.
        Object.Attach(new StandstillHolder(() => Standstill.Gameplay));
    }

    // What stands close to the lower edge of the screen has its line there too.
    internal override Box? Opening => TutorialTarget.AreaOf(_target()) is { } area
        ? new(Vector2.Min(area.Min, Vector2.Max(area.Min - Margin, new(LineWidth / 2 * Screen.Scale))), area.Max + Margin)
        : null;
    internal override bool IsOnField => _target()?.Object.FindUp<Canvas>() is null or WorldCanvas;
    internal override bool IsCut => true;

    // What stands on the field is small: some land is shown with it.
    Vector2 Margin => new(_target() is Actor ? 28 * Screen.Scale : 8);

    public void SetTarget(Func<Component?> target, Action? onClick)
    {
        (_target, _clickCallback) = (target, onClick);
        TutorialTarget.Reveal(target());
        // A bird that is spoken of stands still.
        if (target() is ActorAnimal { AI: { } bird }) bird.Switcher.SwitchToSequence(typeof(UserIdleWaitingBehaviours), true);
        Follow();
    }

    void ILateFrame.OnLateFrame() => Follow();

    protected override void OnCreated() => _maskButton.Click += () => _clickCallback?.Invoke();

    void Follow()
    {
        var opening = Opening;
        _line.Object.Active = opening != null;
        _maskButton.Object.Active = opening != null && _clickCallback != null;
        if (opening is not { } area) return;
        (_line.Points, _line.Alphas) = Rounded.Line(area, LineWidth);
        TutorialShade.Cover(_maskButton, area);
    }
}
