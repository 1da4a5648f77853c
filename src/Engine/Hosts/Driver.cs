using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Asks the system what it has before anything relies on it: the window library ends the whole process where a screen or OpenGL is missing.</summary>
static unsafe partial class Driver
{
    /// <summary>Why no window can be opened, as a sentence; nothing when it can.</summary>
    internal static string? Fault()
    {
        if (!OperatingSystem.IsLinux()) return null;
        if (!NativeLibrary.TryLoad("libX11.so.6", out _)) return "The system library libX11.so.6 is missing. On Debian: apt install libx11-6";
        if (!NativeLibrary.TryLoad("libGL.so.1", out _)) return "OpenGL is missing (libGL.so.1). On Debian: apt install libgl1 libgl1-mesa-dri";
        var display = XOpenDisplay(0);
        if (display == 0) return "There is no screen to open a window on. Set DISPLAY, or use a virtual screen: xvfb-run";
        int error, events;
        var hasOpenGl = glXQueryExtension(display, &error, &events) != 0;
        _ = XCloseDisplay(display);
        return hasOpenGl ? null : "This screen has no OpenGL.";
    }

    /// <summary>Whether the processor draws, since there is no graphics card or no driver for it. Needs an open window.</summary>
    internal static bool IsSoftware()
    {
        foreach (var name in (ReadOnlySpan<string>)["libGL.so.1", "opengl32.dll", "/System/Library/Frameworks/OpenGL.framework/OpenGL"])
        {
            if (!NativeLibrary.TryLoad(name, out var library) || !NativeLibrary.TryGetExport(library, "glGetString", out var call)) continue;
            const int renderer = 0x1F01;
            var text = Marshal.PtrToStringUTF8(((delegate* unmanaged<int, nint>)call)(renderer)) ?? "";
            return new[] { "llvmpipe", "softpipe", "swrast", "SwiftShader", "GDI Generic", "Basic Render", "Software" }.Any(text.Contains);
        }
        return false;
    }

    [LibraryImport("libX11.so.6")] private static partial nint XOpenDisplay(nint name);
    [LibraryImport("libX11.so.6")] private static partial int XCloseDisplay(nint display);
    [LibraryImport("libGL.so.1")] private static partial int glXQueryExtension(nint display, int* error, int* events);
}
