using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Decides when the memory of system libraries goes back to the system. Only Linux has to be told.</summary>
static unsafe class SystemMemory
{
    const int TrimThreshold = -1, MostArenas = -8, Kept = 64 << 20, KeptLonger = 16 << 20, Pause = 20_000;

    static Timer? _timer;

    /// <summary>Returns free memory every twenty seconds. Without a graphics card, the driver allocates and frees megabytes in each frame, and returning them every time took longer than drawing. Call it before the driver starts its threads.</summary>
    internal static void Begin()
    {
        if (_timer != null || !OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out var library)) return;
        if (!NativeLibrary.TryGetExport(library, "mallopt", out var set) || !NativeLibrary.TryGetExport(library, "malloc_trim", out var trim)) return;
        _ = ((delegate* unmanaged<int, int, int>)set)(TrimThreshold, Kept);
        // Otherwise each of forty threads keeps free memory of its own.
        _ = ((delegate* unmanaged<int, int, int>)set)(MostArenas, 2);
        _timer = new(_ => ((delegate* unmanaged<nint, int>)trim)(KeptLonger), null, Pause, Pause);
    }
}
