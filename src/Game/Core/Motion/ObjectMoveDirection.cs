namespace Qel.Vo;

/// <summary>Measures how its object moved since the last frame.</summary>
public sealed class ObjectMoveDirection : Component, IFrame
{
    Vector3 _prevPos;

    /// <summary>Points backwards: from the current position to the previous one.</summary>
    public Vector3 MoveVector { get; set; }

    public Vector3 MoveDirectionNormalized => MoveVector.Direction();
    public bool IsMoving => MoveDirectionNormalized != default;

    protected override void OnCreated() => _prevPos = Object.WorldPosition;

    void IFrame.OnFrame()
    {
        var position = Object.WorldPosition;
        (MoveVector, _prevPos) = (_prevPos - position, position);
    }
}
