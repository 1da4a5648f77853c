namespace Qel.Vo;

/// <summary>Keeps the world rotation of its object fixed while its parents turn.</summary>
public sealed class GlobalRotationLock : Component, IFrame
{
    internal Vector3 _globalEuler;

    void IFrame.OnFrame() => Object.WorldAngles = _globalEuler;
}
