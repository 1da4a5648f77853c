namespace Qel.Vo;

/// <summary>Dims the game during a tutorial, and blocks touches outside the opening.</summary>
public sealed class TutorialShade : Component
{
    const float Darkness = .58f, FadeSeconds = .2f;
    const uint Night = 0x1E2B4A;

    readonly Shape _dark = new() { Colour = Night, Alpha = 0, LetsTouchesThrough = true };
    readonly UIRaycastHandler[] _walls = [.. Enumerable.Range(0, 4).Select(_ => new UIRaycastHandler().Hidden())];

    internal TutorialShade() => Build(new SceneObject(new OverlayCanvasSortingOrder(SortOrderGroup.Tutorial, -1), [_dark.Fill(), .. _walls]));

    internal bool IsClear => _dark.Alpha == 0;

    internal void Follow(bool isDimmed, Box? opening, bool isCut)
    {
        _dark.Alpha = Math.Clamp(_dark.Alpha + (isDimmed ? 1 : -1) * Darkness * Clock.RealDelta / FadeSeconds, 0, Darkness);
        // Keeps its shape while it fades out.
        if (isDimmed) _dark.Points = Rounded.Around(isCut ? opening : null);
        foreach (var wall in _walls) wall.Object.Active = opening != null;
        if (opening is not { Min: var min, Max: var max }) return;
        var end = Screen.Size;
        Cover(_walls[0], new(default, end with { X = min.X }));
        Cover(_walls[1], new(new(max.X, 0), end));
        Cover(_walls[2], new(new(min.X, 0), new(max.X, min.Y)));
        Cover(_walls[3], new(new(min.X, max.Y), new(max.X, end.Y)));
    }

    /// <summary>Places an interface part over an area of the screen.</summary>
    internal static void Cover(Component part, Box pixels)
    {
        part.Object.Rect.Size = Vector2.Max(pixels.Size, default) / Screen.Scale;
        part.Object.WorldPosition = new(pixels.Centre, 0);
    }
}
