using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Hears each press of the main mouse button on X11. The window library only tells whether the button is down after all waiting events, and so loses the short clicks of touchpads.</summary>
static unsafe partial class Clicks
{
    const string GL = "libGL.so.1", X11 = "libX11.so.6";
    const int Press = 4, Release = 5;
    const byte MainButton = 1;

    static readonly ConcurrentQueue<(bool Pressed, Vector2 Place)> _heard = [];
    static delegate* unmanaged[Cdecl]<nint, nint, byte*, int> _convert;

    /// <summary>False when the window is not on X11; then nothing is heard. Needs an open window.</summary>
    internal static bool Begin()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(GL, out _) || !NativeLibrary.TryLoad(X11, out _) || glXGetCurrentDisplay() is not (not 0 and var display)) return false;
        _convert = XESetWireToEvent(display, Press, &Hear);
        XESetWireToEvent(display, Release, &Hear);
        return true;
    }

    /// <summary>Takes the next press (true) or release. Its place is in pixels from the upper left corner of the window.</summary>
    internal static bool TryNext(out (bool Pressed, Vector2 Place) click) => _heard.TryDequeue(out click);

    // Xlib calls this for each event that arrives, before the window library reads it.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Hear(nint display, nint converted, byte* sent)
    {
        const int kind = 0, button = 1, x = 24, y = 26, isArtificial = 0x80;
        if (sent[button] == MainButton) _heard.Enqueue(((sent[kind] & ~isArtificial) == Press, new(*(short*)(sent + x), *(short*)(sent + y))));
        return _convert(display, converted, sent);
    }

    [LibraryImport(GL)] private static partial nint glXGetCurrentDisplay();
    [LibraryImport(X11)] private static partial delegate* unmanaged[Cdecl]<nint, nint, byte*, int> XESetWireToEvent(nint display, int kind, delegate* unmanaged[Cdecl]<nint, nint, byte*, int> convert);
}
