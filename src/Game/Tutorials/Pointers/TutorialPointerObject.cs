namespace Qel.Vo;

/// <summary>A bobbing arrow at the edge of a target, with an optional label.</summary>
public sealed class TutorialPointerObject : Component
{
    const float Bob = 9, BobSeconds = .45f, ToLabel = 74;

    readonly SceneObject _pointer;
    readonly Picture _pointerImage = Picture(Art.point_arrow).At(Bottom).Size(58, 58);
    readonly Text _tapTap = Label("");

    internal TutorialPointerObject() => Build(Layers([
        _pointer = Layers([_pointerImage]).At(Centre).Size(0, 0),
        _tapTap.At(Centre).Size(260, 30),
    ]).At(Centre).Size(0, 0));

    internal void PointAt(Box area, TutorialPointerDir direction, string label)
    {
        var side = direction switch
        {
            TutorialPointerDir.Up => Vector2.UnitY,
            TutorialPointerDir.Down => -Vector2.UnitY,
            TutorialPointerDir.Left => -Vector2.UnitX,
            _ => Vector2.UnitX,
        };
        Object.WorldPosition = new(area.Centre + area.Size / 2 * side, 0);
        _pointer.Angles = new(0, 0, (float)direction);
        _tapTap.Object.Position = new(side * ToLabel, 0);
        _tapTap.Content = label;
    }

    protected override void OnEnabled()
    {
        _pointerImage.Object.Position = default;
        _pointerImage.MoveTo(new(0, Bob, 0), BobSeconds).Ease(Ease.InOutSine).Swing().Unscaled();
    }

    protected override void OnDisabled() => Tween.KillAll(_pointerImage);
}
