namespace Qel.Vo;

/// <summary>The look of birds and bugs: a puppet that turns to the left or right, and a bar for their progress at work.</summary>
public sealed partial class ActorAnimalVisual : RendererActorVisual<Puppet>
{
    public const float LeftLookY = 180, RightLookY = 0;

    // About as long as a hop.
    const float TurnSeconds = .16f;

    const float BarSize = .8f, OverHead = .18f;

    internal ObjectMoveDirection? _moveDirection;
    Tween? _turn;
    float _lookY;

    /// <summary>The progress bar, created on demand. Its object is inactive while there is no progress to show.</summary>
    public Slider ProgressSlider => Bar.Slider;

    public bool IsLookingLeft => _lookY == LeftLookY;

    ProgressBarAnimal Bar => field ??= MakeBar();

    public void LookLeft() => SetLook(true);

    public void LookRight() => SetLook(false);

    public void SetLook(bool isLookLeft)
    {
        var y = isLookLeft ? LeftLookY : RightLookY;
        if (y == _lookY) return;
        _lookY = y;
        _turn?.Kill();
        _turn = Object.TurnTo(new(float.NaN, y, float.NaN), TurnSeconds).Ease(SkipEdge);
    }

    // Skips the middle of the turn, in which the flat puppet would be seen as a line.
    static float SkipEdge(float share) => share < .5f ? share * 2 / 3 : 1 - (1 - share) * 2 / 3;

    /// <summary>Turns the puppet towards a position.</summary>
    public void UpdateLook(float targetX) => SetLook(Object.WorldPosition.X >= targetX);

    public void UpdateLookByDirection()
    {
        if (_moveDirection is { IsMoving: true } moved) SetLook(moved.MoveVector.X > 0);
    }

    public void SetCollectingIcon(ActionIcoType icoType) => Bar.SetIcoType(icoType);

    // Added to the actor instead of the puppet, since the bar would otherwise be mirrored when the bird turns.
    ProgressBarAnimal MakeBar()
    {
        var bar = new ProgressBarAnimal();
        CurrentActor.Object.Add(bar);
        bar.Object.Scale *= BarSize;
        bar.Object.Position = new(0, Bounds!.Value.Max.Y - CurrentActor.TransformPosition.Y + OverHead, 0);
        return bar;
    }
}
