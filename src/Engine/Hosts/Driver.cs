using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Checks for a screen and OpenGL, because the window library ends the whole process when one is missing.</summary>
static unsafe partial class Driver
{
    const long LeastRoom = 16 << 20;

    /// <summary>The reason why no window can be opened; null when one can.</summary>
    internal static string? Fault()
    {
        if (!OperatingSystem.IsLinux()) return null;
        if (!NativeLibrary.TryLoad("libX11.so.6", out _)) return "The system library libX11.so.6 is missing. On Debian: apt install libx11-6";
        if (!NativeLibrary.TryLoad("libGL.so.1", out _)) return "OpenGL is missing (libGL.so.1). On Debian: apt install libgl1 libgl1-mesa-dri";
        SpareFullDisk();
        var display = XOpenDisplay(0);
        if (display == 0) return "There is no screen to open a window on. Set DISPLAY, or use a virtual screen: xvfb-run";
        var before = XSetErrorHandler(&Ignore);
        var hasOpenGl = HasOpenGl(display);
        XSetErrorHandler(before);
        _ = XCloseDisplay(display);
        return hasOpenGl ? null : "This screen has no driver for OpenGL 3.3, which the game needs. On Debian: apt install libgl1-mesa-dri";
    }

    // Mesa writes its shader cache through mapped memory, which ends the process when the disk is full.
    static void SpareFullDisk()
    {
        if (new DriveInfo(App.CacheFolder).AvailableFreeSpace < LeastRoom) _ = setenv("MESA_SHADER_CACHE_DISABLE", "true", 1);
    }

    // Creates a real context: only that shows whether the driver supports OpenGL 3.3.
    static bool HasOpenGl(nint display)
    {
        int count;
        if (glXQueryExtension(display, &count, &count) == 0) return false;
        var screen = XDefaultScreen(display);
        var kinds = glXChooseFBConfig(display, screen, null, &count);
        var create = (delegate* unmanaged<nint, nint, nint, int, int*, nint>)glXGetProcAddressARB("glXCreateContextAttribsARB");
        if (kinds == null || create == null) return false;
        const int major = 0x2091, minor = 0x2092, profile = 0x9126, core = 1;
        var wish = stackalloc[] { major, 3, minor, 3, profile, core, 0 };
        var context = count > 0 ? create(display, kinds[0], 0, 1, wish) : 0;
        _ = XSync(display, 0);
        if (context != 0) glXDestroyContext(display, context);
        _ = XFree((nint)kinds);
        return context != 0;
    }

    /// <summary>Whether the processor draws, since there is no graphics card or no driver for it. Needs an open window.</summary>
    internal static bool IsSoftware()
    {
        const int renderer = 0x1F01;
        var call = (delegate* unmanaged<int, nint>)OpenGl("glGetString");
        var text = call == null ? "" : Marshal.PtrToStringUTF8(call(renderer)) ?? "";
        return new[] { "llvmpipe", "softpipe", "swrast", "SwiftShader", "GDI Generic", "Basic Render", "Software" }.Any(text.Contains);
    }

    /// <summary>Address of an OpenGL function that the window library does not offer; 0 when the system lacks it.</summary>
    internal static nint OpenGl(string call)
    {
        foreach (var name in (ReadOnlySpan<string>)["libGL.so.1", "opengl32.dll", "/System/Library/Frameworks/OpenGL.framework/OpenGL"])
            if (NativeLibrary.TryLoad(name, out var library) && NativeLibrary.TryGetExport(library, call, out var found)) return found;
        return 0;
    }

    // Without this handler, Xlib ends the process when a context is refused.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Ignore(nint display, nint error) => 0;

    [LibraryImport("libc", StringMarshalling = StringMarshalling.Utf8)] private static partial int setenv(string name, string value, int replace);
    [LibraryImport("libX11.so.6")] private static partial nint XOpenDisplay(nint name);
    [LibraryImport("libX11.so.6")] private static partial int XCloseDisplay(nint display);
    [LibraryImport("libX11.so.6")] private static partial int XDefaultScreen(nint display);
    [LibraryImport("libX11.so.6")] private static partial int XSync(nint display, int discard);
    [LibraryImport("libX11.so.6")] private static partial int XFree(nint data);
    [LibraryImport("libX11.so.6")] private static partial delegate* unmanaged[Cdecl]<nint, nint, int> XSetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);
    [LibraryImport("libGL.so.1")] private static partial int glXQueryExtension(nint display, int* error, int* events);
    [LibraryImport("libGL.so.1")] private static partial nint* glXChooseFBConfig(nint display, int screen, int* wishes, int* count);
    [LibraryImport("libGL.so.1", StringMarshalling = StringMarshalling.Utf8)] private static partial nint glXGetProcAddressARB(string name);
    [LibraryImport("libGL.so.1")] private static partial void glXDestroyContext(nint display, nint context);
}
