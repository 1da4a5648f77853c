using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>The window on the player's screen: its size, the hands on it, and what the system tells it.</summary>
static class Window
{
    static readonly Vector2 Smallest = new(960, 600);

    static bool _hadKeys;

    /// <summary>False when the system gives none.</summary>
    internal static bool Open(string title)
    {
        KeepMemory();
        PictureDrawer.Begin();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow);
        Raylib.InitWindow(1280, 720, title);
        if (!Raylib.IsWindowReady()) return false;
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize((int)Smallest.X, (int)Smallest.Y);
        Grow();
        _hadKeys = true;
        Screen.HasWindow = true;
        Screen.Resize(new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()));
        return true;
    }

    internal static bool IsMinimised => Raylib.IsWindowMinimized();

    /// <summary>Hears what has happened. Called several times a frame, so that a click that is shorter than a frame is not lost.</summary>
    internal static void Listen()
    {
        Raylib.PollInputEvents();
        if (Raylib.WindowShouldClose()) App.Quit();
        if (IsMinimised) return;

        var size = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var mouse = Raylib.GetMousePosition();
        Hands.Pointer = new(mouse.X, size.Y - mouse.Y);
        if (Raylib.IsMouseButtonPressed(MouseButton.Left)) Hands.Presses.Add((true, Hands.Pointer));
        if (Raylib.IsMouseButtonReleased(MouseButton.Left)) Hands.Presses.Add((false, Hands.Pointer));
        Hands.Wheel += Raylib.GetMouseWheelMove();
        Keyboard.Read();
    }

    /// <summary>Tells the game what has changed, at the start of a frame.</summary>
    internal static void Tell()
    {
        var size = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        if (size != Screen.Size && size.X > 0 && size.Y > 0)
        {
            Screen.Resize(size);
            Pace.LookAtScreen();
        }
        var hasKeys = (bool)Raylib.IsWindowFocused();
        if (hasKeys == _hadKeys) return;
        _hadKeys = hasKeys;
        if (!hasKeys) Keyboard.Release();
        App.Focus(hasKeys);
    }

    /// <summary>For the player it is closed; a save may still run.</summary>
    internal static void Hide() => Raylib.SetWindowState(ConfigFlags.HiddenWindow);

    internal static void Close()
    {
        Screen.HasWindow = false;
        Painter.Forget();
        Raylib.CloseWindow();
    }

    // A driver without a graphics card takes and gives back megabytes in each frame. Handing them to the system every time took longer than drawing.
    static unsafe void KeepMemory()
    {
        const int TrimThreshold = -1, Kept = 64 << 20;
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, "mallopt", out var set))
            ((delegate* unmanaged<int, int, int>)set)(TrimThreshold, Kept);
    }

    // On a large screen it opens larger, in steps at which pictures stay sharp; a small one it fills, or its edges would lie outside.
    static void Grow()
    {
        var monitor = Raylib.GetCurrentMonitor();
        var room = MathF.Min(Raylib.GetMonitorWidth(monitor) / 1280f, Raylib.GetMonitorHeight(monitor) / 720f);
        if (room < 1.1f) Raylib.MaximizeWindow();
        var scale = MathF.Floor(.8f * room * 2) / 2;
        if (scale <= 1) return;
        var size = new Vector2(1280, 720) * scale;
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        var corner = Raylib.GetMonitorPosition(monitor) + (new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor)) - size) / 2;
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }
}
