namespace Nuvi.Sketch;

/// <summary>Tests against the view of the main camera, enlarged by a margin so that objects do not pop up at the screen edge.</summary>
public sealed class CameraCullingHandler : ICullingHandler
{
    const float CAMERA_EXPAND = 3, TOLERANCE = .25f;

    bool _isFirstPassed;
    Box _cameraRectangle;
    Vector2 _lastCameraPosition;
    float _lastCameraSize;

    /// <summary>Whether the view has changed enough since the last full update. Several small moves add up.</summary>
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
