using Raylib_cs;

namespace Engine;

/// <summary>The window: its size, its input, and what the system reports about it.</summary>
static class Window
{
    static bool _hadKeys, _hearsClicks;
    static string? _file;
    static long _looked;
    static WindowPlace _place = new(0, 0, 0, 0), _seen = _place;

    /// <summary>Opens the window at the place in the file, and keeps that up to date. False when the system gives no window.</summary>
    internal static bool Open(string title, string? file = null)
    {
        SystemMemory.Begin();
        PictureDrawer.Begin();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow | ConfigFlags.HiddenWindow);
        Raylib.InitWindow(1280, 720, title);
        if (!Raylib.IsWindowReady()) return false;
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize((int)WindowPlace.Smallest.X, (int)WindowPlace.Smallest.Y);
        _file = file;
        Stand(WindowPlace.On([.. Enumerable.Range(0, Raylib.GetMonitorCount()).Select(Monitor)], file == null ? null : WindowPlace.Read(file)));
        (_hadKeys, _hearsClicks) = (true, Clicks.Begin());
        Screen.HasWindow = true;
        Screen.Resize(new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()));
        return true;
    }

    internal static bool IsMinimised => Raylib.IsWindowMinimized();

    /// <summary>Collects input. Called several times a frame, so that a click shorter than a frame is not lost.</summary>
    internal static void Listen()
    {
        Raylib.PollInputEvents();
        if (Raylib.WindowShouldClose()) App.Quit();
        if (IsMinimised) return;

        var size = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var mouse = Raylib.GetMousePosition();
        PendingInput.Pointer = new(mouse.X, size.Y - mouse.Y);
        while (Clicks.TryNext(out var click)) PendingInput.Presses.Add((click.Pressed, new(click.Place.X, size.Y - click.Place.Y)));
        if (!_hearsClicks && Raylib.IsMouseButtonPressed(MouseButton.Left)) PendingInput.Presses.Add((true, PendingInput.Pointer));
        if (!_hearsClicks && Raylib.IsMouseButtonReleased(MouseButton.Left)) PendingInput.Presses.Add((false, PendingInput.Pointer));
        PendingInput.Wheel += Raylib.GetMouseWheelMove();
        Keyboard.Read();
    }

    /// <summary>Switches between full screen and the window's former place.</summary>
    internal static void SwitchFull()
    {
        var place = Look();
        Keep(place with { IsFull = !place.IsFull });
        ApplyFull();
    }

    /// <summary>Reports a new size or focus to the game, at the start of a frame.</summary>
    internal static void Tell()
    {
        Remember();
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

    /// <summary>Hides the window as soon as the player closes it, although a save may still run.</summary>
    internal static void Hide()
    {
        Keep(Look());
        _file = null;
        Raylib.SetWindowState(ConfigFlags.HiddenWindow);
    }

    internal static void Close()
    {
        Screen.HasWindow = false;
        Painter.Forget();
        Raylib.CloseWindow();
    }

    static Box Monitor(int number)
    {
        var corner = Raylib.GetMonitorPosition(number);
        return new(corner, corner + new Vector2(Raylib.GetMonitorWidth(number), Raylib.GetMonitorHeight(number)));
    }

    static void Stand(WindowPlace place)
    {
        _place = _seen = place;
        Place(place);
        if (place.IsMaximised) Raylib.MaximizeWindow();
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        if (place.IsFull) ApplyFull();
    }

    static void Place(WindowPlace place)
    {
        Raylib.SetWindowSize(place.Width, place.Height);
        Raylib.SetWindowPosition(place.X, place.Y);
    }

    // On some Linux desktops a borderless window never comes back from full screen; on Windows, exclusive full screen stays above all other windows.
    static void ApplyFull()
    {
        if (OperatingSystem.IsWindows()) SwitchBorders();
        else SwitchScreen();
    }

    // Restores a maximised window first, as the task bar would stay above it.
    static void SwitchBorders()
    {
        if (_place.IsFull) Raylib.RestoreWindow();
        Raylib.ToggleBorderlessWindowed();
        Raylib.ClearWindowState(ConfigFlags.TopmostWindow);
        if (_place is { IsFull: false, IsMaximised: true }) Raylib.MaximizeWindow();
    }

    // ToggleFullscreen gives the screen the window's size, so the window takes the screen's size first.
    static void SwitchScreen()
    {
        var size = Monitor(Raylib.GetCurrentMonitor()).Size;
        if (_place.IsFull) Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Raylib.ToggleFullscreen();
        if (_place is { IsFull: false, IsMaximised: false }) Place(_place);
    }

    // Looks once a second, since a killed program cannot save at its end. Saves a place only when it has not changed since the last look, or each step of a drag would be written.
    static void Remember()
    {
        if (_file == null || Environment.TickCount64 - _looked < 1000) return;
        _looked = Environment.TickCount64;
        var now = Look();
        if (now == _seen) Keep(now);
        _seen = now;
    }

    static WindowPlace Look()
    {
        if (_place.IsFull || IsMinimised) return _place;
        if (Raylib.IsWindowMaximized()) return _place with { IsMaximised = true };
        var corner = Raylib.GetWindowPosition();
        return new((int)corner.X, (int)corner.Y, Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
    }

    static void Keep(WindowPlace place)
    {
        if (place == _place) return;
        _place = place;
        if (_file != null) place.Write(_file);
    }
}
