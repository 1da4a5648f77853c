using System.Text.Json;

namespace Engine;

/// <summary>Area of the window while it is neither maximised nor full screen, counted from the upper left corner of the main screen, and whether it is one of these.</summary>
sealed record WindowPlace(int X, int Y, int Width, int Height, bool IsMaximised = false, bool IsFull = false)
{
    internal static readonly Vector2 Smallest = new(960, 600);

    static readonly Vector2 _usual = new(1280, 720);

    Vector2 Corner => new(X, Y);
    Vector2 Size => new(Width, Height);

    /// <summary>The place where it was left when all of that is visible, else the middle of the nearest screen. The first screen is the main one.</summary>
    internal static WindowPlace On(IReadOnlyList<Box> screens, WindowPlace? left)
    {
        if (left != null && screens.Any(screen => screen.Contains(left.Corner) && screen.Contains(left.Corner + left.Size))) return left;
        var screen = left == null ? screens[0] : screens.MinBy(screen => Vector2.Distance(screen.Centre, left.Corner + left.Size / 2));
        var size = left != null && HasRoom(screen, left.Size) ? left.Size : First(screen);
        var corner = screen.Min + (screen.Size - size) / 2;
        return new((int)corner.X, (int)corner.Y, (int)size.X, (int)size.Y, left is { IsMaximised: true } || !HasRoom(screen, size), left is { IsFull: true });
    }

    /// <summary>Reads the saved place; null when the file is missing or damaged.</summary>
    internal static WindowPlace? Read(string file)
    {
        try
        {
            var place = JsonSerializer.Deserialize<WindowPlace>(File.ReadAllText(file));
            return place?.Width >= Smallest.X && place.Height >= Smallest.Y ? place : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException) { return null; }
    }

    internal void Write(string file)
    {
        try { File.WriteAllText(file, JsonSerializer.Serialize(this)); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Info($"The window's place is not kept: {e.Message}"); }
    }

    // On a large screen the window opens larger, in steps at which pictures stay sharp.
    static Vector2 First(Box screen)
    {
        var room = MathF.Min(screen.Size.X / _usual.X, screen.Size.Y / _usual.Y);
        return Vector2.Min(_usual * MathF.Max(1, MathF.Floor(.8f * room * 2) / 2), screen.Size);
    }

    // Leaves room for the system's window frame.
    static bool HasRoom(Box screen, Vector2 size) => MathF.Min(screen.Size.X / size.X, screen.Size.Y / size.Y) >= 1.1f;
}
