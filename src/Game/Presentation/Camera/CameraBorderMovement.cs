namespace Qel.Vo;

/// <summary>Scrolls the view when an object is dragged to the edge of the screen.</summary>
public sealed class CameraBorderMovement : Component
{
    Vector2 _borderOffsetByPercents;
    Vector2 _borderSpeedFromTo;

    public void Configurate()
    {
        var table = GeneralConfigStorage.Instance;
        _borderOffsetByPercents = new(table.GetGeneralParam("camera_border_offset_percents")?.FloatValue ?? 0);
        _borderSpeedFromTo = table.GetGeneralParam("camera_border_speed_from_to")?.GetArrayValue<float>() is [var from, var to, ..]
            ? new(from, to)
            : throw new InvalidDataException("The general table needs two speeds in camera_border_speed_from_to");
    }

    public void UpdateBorder(Vector2 screen) => Object.Position += new Vector3(DirectionFor(screen), 0) * Clock.Delta;

    // The edge is computed with each call, because the window size can change.
    internal Vector2 DirectionFor(Vector2 screen)
    {
        var edge = _borderOffsetByPercents * Screen.Size;
        return new(Speed(screen.X, edge.X, Screen.Size.X), Speed(screen.Y, edge.Y, Screen.Size.Y));
    }

    float Speed(float place, float edge, float size) =>
        edge <= 0 ? 0
        : place <= edge ? -SpeedAt((edge - place) / edge)
        : place >= size - edge ? SpeedAt((place - size + edge) / edge)
        : 0;

    float SpeedAt(float depth) => float.Lerp(_borderSpeedFromTo.X, _borderSpeedFromTo.Y, Math.Clamp(depth, 0, 1));
}
