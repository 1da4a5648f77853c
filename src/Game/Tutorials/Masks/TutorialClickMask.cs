namespace Qel.Vo;

/// <summary>Lights one target and dims the rest of the screen. A press on the target calls the tutorial's action, if there is one.</summary>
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
        // Stops the game, so that nothing else happens while the player looks at the target.
        Object.Attach(new StandstillHolder(() => Standstill.Gameplay));
    }

    internal override bool IsOnField => _target()?.Object.FindUp<Canvas>() is null or WorldCanvas;
    internal override bool IsCut => true;

    internal override Box? Opening
    {
        get
        {
            if (TutorialTarget.AreaWithCompany(_target()) is not { } area) return null;
            // Keeps the outline on the screen, unless the camera has yet to reach the target.
            var edge = new Vector2(LineWidth / 2 * Screen.Scale);
            var (lit, screen) = (new Box(area.Min - Margin, area.Max + Margin), new Box(edge, Screen.Size - edge));
            return lit.Overlaps(screen) ? new(Vector2.Max(lit.Min, screen.Min), Vector2.Min(lit.Max, screen.Max)) : lit;
        }
    }

    // Things on the field are small, so some land around them is lit too. Buttons need room for a long name and a badge in the round corners.
    Vector2 Margin => new((_target() is Actor ? 28 : 12) * Screen.Scale);

    public void SetTarget(Func<Component?> target, Action? onClick)
    {
        (_target, _clickCallback) = (target, onClick);
        TutorialTarget.Reveal(target());
        // Keeps a bird in place while it is lit. Its name would be cut by the edge of the light, or covered by the dialog.
        if (target() is ActorAnimal bird)
        {
            bird.AI.Switcher.SwitchToSequence(typeof(UserIdleWaitingBehaviours), true);
            bird.HideName();
        }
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
