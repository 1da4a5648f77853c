namespace Qel.Vo;

/// <summary>Keeps its object upright, or at any other angles, whatever turns around it.</summary>
public sealed class GlobalRotationLock : Component, IFrame
{
    internal Vector3 _globalEuler;

    void IFrame.OnFrame() => Object.WorldAngles = _globalEuler;
}
