namespace Qel.Vo;

/// <summary>How birds and bugs look: puppets that face their way, and a bar that shows how far they have come with their work.</summary>
public sealed partial class ActorAnimalVisual : RendererActorVisual<Puppet>
{
    public const float LeftLookY = 180, RightLookY = 0;

    // About the time of a hop.
    const float TurnSeconds = .16f;

    const float BarSize = .8f, OverHead = .18f;

    internal ObjectMoveDirection? _moveDirection;
    Tween? _turn;
    float _lookY;

    /// <summary>Its object sleeps while there is nothing to show. Made when it is first needed.</summary>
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

    // Seen from the edge a puppet would be a line for a moment.
    static float SkipEdge(float share) => share < .5f ? share * 2 / 3 : 1 - (1 - share) * 2 / 3;

    /// <summary>Towards a place.</summary>
    public void UpdateLook(float targetX) => SetLook(Object.WorldPosition.X >= targetX);

    public void UpdateLookByDirection()
    {
        if (_moveDirection is { IsMoving: true } moved) SetLook(moved.MoveVector.X > 0);
    }

    public void SetCollectingIcon(ActionIcoType icoType) => Bar.SetIcoType(icoType);

    // Beside the picture, or it would be mirrored with it.
    ProgressBarAnimal MakeBar()
    {
        var bar = new ProgressBarAnimal();
        CurrentActor.Object.Add(bar);
        bar.Object.Scale *= BarSize;
        bar.Object.Position = new(0, Bounds!.Value.Max.Y - CurrentActor.TransformPosition.Y + OverHead, 0);
        return bar;
    }
}
