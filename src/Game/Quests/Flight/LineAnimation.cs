namespace Qel.Vo.UI.RewardAnimation;

/// <summary>Moves an object back and forth between two points.</summary>
public sealed class LineAnimation
{
    public float DefaultTime = .33f;
    public SceneObject? Start, End;

    public Vector3 StartPosition => Start?.WorldPosition ?? default;
    public Vector3 EndPosition => End?.WorldPosition ?? default;

    public Tween DoMoveToStart(SceneObject? target, float? time = null) =>
        DoMoveTo(target, Start ?? throw new InvalidOperationException("Start position doesn't exists."), time);

    public Tween DoMoveToEnd(SceneObject? target, float? time = null) =>
        DoMoveTo(target, End ?? throw new InvalidOperationException("End position doesn't exists."), time);

    public Tween DoMoveTo(SceneObject? target, SceneObject point, float? time = null)
    {
        ArgumentNullException.ThrowIfNull(target);
        Tween.KillAll(target);
        return target.MoveToWorld(point.WorldPosition, time ?? DefaultTime);
    }
}
