namespace Engine;

/// <summary>How large the field is drawn, and for which size its pictures are: one at which the camera rests.</summary>
sealed class Zoom
{
    const int Frames = 12;
    (float Size, Vector2 Screen) _last;
    int _still;

    /// <summary>Pixels for one unit of the world.</summary>
    internal float Now { get; private set; }

    /// <summary>The same where it rests.</summary>
    internal float Sharp { get; private set; }

    /// <summary>Pictures stand pixel by pixel, and what was drawn can be kept.</summary>
    internal bool IsAtRest => Now == Sharp;

    /// <summary>A window that is being resized keeps its pictures until its size rests.</summary>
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
