using System.Text;

namespace Engine;

/// <summary>What happened to a key. Again repeats while the key is held.</summary>
enum KeyMove { Down, Again, Up }

/// <summary>A key, or a typed letter, which may have taken several keys.</summary>
readonly record struct KeyStroke(ConsoleKey Key, KeyMove Move, ConsoleModifiers With, Rune Letter = default);

/// <summary>Mouse and keyboard events since the last frame. The host adds them, Input reads them at the start of a frame, then they are cleared.</summary>
static class PendingInput
{
    /// <summary>The mouse in pixels from the lower left corner, possibly outside the window.</summary>
    internal static Vector2 Pointer { get; set; }

    /// <summary>Each press (true) and release of the main button, in order: both may fall into one frame.</summary>
    internal static List<(bool Pressed, Vector2 Place)> Presses { get; } = [];

    /// <summary>Notches of the wheel; positive is away from the player.</summary>
    internal static float Wheel { get; set; }

    /// <summary>Keys and letters, in order.</summary>
    internal static List<KeyStroke> Strokes { get; } = [];

    internal static void Clear()
    {
        Presses.Clear();
        Strokes.Clear();
        Wheel = 0;
    }
}
