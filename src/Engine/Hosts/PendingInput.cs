using System.Text;

namespace Engine;

/// <summary>What happened to a key; Again while it is held long enough to repeat, as editing keys do.</summary>
enum KeyMove { Down, Again, Up }

/// <summary>A key, or a letter that was typed with any number of them.</summary>
readonly record struct KeyStroke(ConsoleKey Key, KeyMove Move, ConsoleModifiers With, Rune Letter = default);

/// <summary>What mouse and keyboard did since the last frame. The host adds to it, Input reads it at the start of a frame, then it is emptied.</summary>
static class PendingInput
{
    /// <summary>In pixels from the lower left corner; it may lie outside the window.</summary>
    internal static Vector2 Pointer { get; set; }

    /// <summary>Each press (true) and release of the main button, in order: both may fall into one frame.</summary>
    internal static List<(bool Pressed, Vector2 Place)> Presses { get; } = [];

    /// <summary>Notches that the wheel turned, away from the player is more than 0.</summary>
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
