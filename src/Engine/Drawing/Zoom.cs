namespace Engine;

/// <summary>The current zoom of the field, and the one for which its pictures are drawn.</summary>
sealed class Zoom
{
    const int Frames = 12;
    (float Size, Vector2 Screen) _last;
    int _still;

    /// <summary>Pixels per world unit.</summary>
    internal float Now { get; private set; }

    /// <summary>Pixels per world unit at the resting zoom, for which pictures are drawn.</summary>
    internal float Sharp { get; private set; }

    /// <summary>True when pictures match pixel by pixel, so that layers can be cached.</summary>
    internal bool IsAtRest => Now == Sharp;

    /// <summary>Updates both once a frame. While the window is resized, pictures are kept until its size settles.</summary>
    internal void Follow(Camera camera)
    {
        var now = (camera.Size, Screen.Size);
        _still = now == _last ? _still + 1 : 0;
        var resized = now.Item2 != _last.Screen;
        _last = now;
        Now = camera.PixelsPerUnit;
        var nearest = Nearest(camera);
        if (Sharp == 0 || _still >= Frames || nearest == camera.Size && !resized && _still > 0) Sharp = Now;
        else if (!resized && nearest > 0) Sharp = Screen.Size.Y / (2 * nearest);
    }

    static float Nearest(Camera camera)
    {
        var nearest = 0f;
        foreach (var size in camera.RestingSizes)
            if (nearest == 0 || MathF.Abs(MathF.Log(size / camera.Size)) < MathF.Abs(MathF.Log(nearest / camera.Size))) nearest = size;
        return MathF.Abs(nearest - camera.Size) < nearest * .0005f ? camera.Size : nearest;
    }
}
