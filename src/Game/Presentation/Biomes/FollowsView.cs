namespace Qel.Vo;

/// <summary>Keeps its object in the centre of the camera's view.</summary>
public sealed class FollowsView : Component, ILateFrame
{
    void ILateFrame.OnLateFrame()
    {
        if (Camera.Main is { } camera) Object.WorldPosition = camera.Object.WorldPosition;
    }
}
