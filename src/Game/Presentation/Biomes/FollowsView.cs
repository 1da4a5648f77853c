namespace Qel.Vo;

/// <summary>Stays in the middle of what the camera sees.</summary>
public sealed class FollowsView : Component, ILateFrame
{
    void ILateFrame.OnLateFrame()
    {
        if (Camera.Main is { } camera) Object.WorldPosition = camera.Object.WorldPosition;
    }
}
