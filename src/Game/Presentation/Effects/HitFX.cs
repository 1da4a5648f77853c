namespace Qel.Vo;

/// <summary>Turns the effect of a blow to the side from which the blow comes.</summary>
public sealed partial class HitFX : Component
{
    internal Direction _positiveOneDirection;
    internal float _offset;
    Vector3 _startScale, _startPos;

    public enum Direction { Right, Left }

    public required SceneObject _effectHolder { internal get; init; }

    public void SetDirection(Direction direction)
    {
        var side = direction == _positiveOneDirection ? 1 : -1;
        _effectHolder.Scale = new(side * _startScale.X, _startScale.Y, 0);
        Object.WorldPosition = _startPos + new Vector3(_offset * side, 0, 0);
    }

    protected override void OnCreated() => (_startScale, _startPos) = (Object.Scale, Object.WorldPosition);
}
