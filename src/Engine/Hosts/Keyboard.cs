using System.Text;
using Raylib_cs;

namespace Engine;

/// <summary>Turns the window's keys into key strokes.</summary>
static class Keyboard
{
    static readonly List<KeyboardKey> _held = [];

    internal static void Read()
    {
        var with = Modifiers();
        while ((KeyboardKey)Raylib.GetKeyPressed() is var pressed and not KeyboardKey.Null)
        {
            if (FillsScreen(pressed))
            {
                Window.SwitchFull();
                continue;
            }
            if (Key(pressed) == ConsoleKey.None) continue;
            _held.Add(pressed);
            PendingInput.Strokes.Add(new(Key(pressed), KeyMove.Down, with));
        }
        for (var i = _held.Count - 1; i >= 0; i--)
        {
            var key = _held[i];
            if (Raylib.IsKeyPressedRepeat(key)) PendingInput.Strokes.Add(new(Key(key), KeyMove.Again, with));
            if (Raylib.IsKeyDown(key)) continue;
            PendingInput.Strokes.Add(new(Key(key), KeyMove.Up, with));
            _held.RemoveAt(i);
        }
        while (Raylib.GetCharPressed() is var letter and not 0)
            if (Rune.IsValid(letter) && !Rune.IsControl((Rune)letter)) PendingInput.Strokes.Add(new(ConsoleKey.None, KeyMove.Down, with, (Rune)letter));
    }

    /// <summary>Releases all held keys, because a window without the focus is not told when they go up.</summary>
    internal static void Release()
    {
        foreach (var key in _held) PendingInput.Strokes.Add(new(Key(key), KeyMove.Up, ConsoleModifiers.None));
        _held.Clear();
    }

    static bool FillsScreen(KeyboardKey key) =>
        key == KeyboardKey.F11 || Key(key) == ConsoleKey.Enter && (Raylib.IsKeyDown(KeyboardKey.LeftAlt) || Raylib.IsKeyDown(KeyboardKey.RightAlt));

    static ConsoleModifiers Modifiers()
    {
        var with = ConsoleModifiers.None;
        if (Raylib.IsKeyDown(KeyboardKey.LeftShift) || Raylib.IsKeyDown(KeyboardKey.RightShift)) with |= ConsoleModifiers.Shift;
        if (Raylib.IsKeyDown(KeyboardKey.LeftAlt)) with |= ConsoleModifiers.Alt;
        var (left, right) = OperatingSystem.IsMacOS() ? (KeyboardKey.LeftSuper, KeyboardKey.RightSuper) : (KeyboardKey.LeftControl, KeyboardKey.RightControl);
        if (Raylib.IsKeyDown(left) || Raylib.IsKeyDown(right)) with |= ConsoleModifiers.Control;
        return with;
    }

    // Letters, digits and the space bar have the same numbers in both enums.
    static ConsoleKey Key(KeyboardKey key) => key switch
    {
        >= KeyboardKey.A and <= KeyboardKey.Z or >= KeyboardKey.Zero and <= KeyboardKey.Nine or KeyboardKey.Space => (ConsoleKey)key,
        >= KeyboardKey.F1 and <= KeyboardKey.F12 => ConsoleKey.F1 + (key - KeyboardKey.F1),
        >= KeyboardKey.Kp0 and <= KeyboardKey.Kp9 => ConsoleKey.NumPad0 + (key - KeyboardKey.Kp0),
        KeyboardKey.Escape => ConsoleKey.Escape,
        KeyboardKey.Enter or KeyboardKey.KpEnter => ConsoleKey.Enter,
        KeyboardKey.Tab => ConsoleKey.Tab,
        KeyboardKey.Backspace => ConsoleKey.Backspace,
        KeyboardKey.Delete => ConsoleKey.Delete,
        KeyboardKey.Insert => ConsoleKey.Insert,
        KeyboardKey.Left => ConsoleKey.LeftArrow,
        KeyboardKey.Right => ConsoleKey.RightArrow,
        KeyboardKey.Up => ConsoleKey.UpArrow,
        KeyboardKey.Down => ConsoleKey.DownArrow,
        KeyboardKey.Home => ConsoleKey.Home,
        KeyboardKey.End => ConsoleKey.End,
        KeyboardKey.PageUp => ConsoleKey.PageUp,
        KeyboardKey.PageDown => ConsoleKey.PageDown,
        KeyboardKey.Equal or KeyboardKey.KpAdd => ConsoleKey.OemPlus,
        KeyboardKey.Minus or KeyboardKey.KpSubtract => ConsoleKey.OemMinus,
        _ => ConsoleKey.None,
    };
}
