namespace Nuvi.Sketch;

/// <summary>What the main camera sees, and a little more, so that nothing appears at the edge of the screen.</summary>
public sealed class CameraCullingHandler : ICullingHandler
{
    const float CAMERA_EXPAND = 3, TOLERANCE = .25f;

    bool _isFirstPassed;
    Box _cameraRectangle;
    Vector2 _lastCameraPosition;
    float _lastCameraSize;

    /// <summary>Whether the view has changed enough for another look at all groups. Small moves add up.</summary>
    public bool PreUpdate(bool ignoreTolerance)
    {
        if (Camera.Main is not { View: var view }) return false;
        _cameraRectangle = view.Expand(CAMERA_EXPAND);
        var size = view.Size.Length();
        var isStill = Vector2.Distance(_lastCameraPosition, view.Centre) < TOLERANCE && MathF.Abs(_lastCameraSize - size) < TOLERANCE;
        if (isStill && _isFirstPassed && !ignoreTolerance) return false;
        (_lastCameraPosition, _lastCameraSize, _isFirstPassed) = (view.Centre, size, true);
        return true;
    }

    public bool IsVisible(Box rectangle) => rectangle.Crosses(_cameraRectangle);
}
