using System.Runtime.InteropServices;

namespace Qel.Vo;

/// <summary>Facts about the player's computer for error reports.</summary>
static class Computer
{
    internal static string System => RuntimeInformation.OSDescription;
    internal static string Platform => OperatingSystem.IsLinux() ? "Linux" : OperatingSystem.IsWindows() ? "Windows" : "Mac";
    internal static string Model => FirstLine("/sys/devices/virtual/dmi/id/product_name", "") ?? "Unknown";
    internal static string Processor => FirstLine("/proc/cpuinfo", "model name") ?? RuntimeInformation.ProcessArchitecture.ToString();
    internal static int Megabytes => (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    // Some systems lack these files or deny access to them.
    static string? FirstLine(string file, string beginning)
    {
        try { return File.ReadLines(file).FirstOrDefault(line => line.StartsWith(beginning, StringComparison.Ordinal))?.Split(':')[^1].Trim(); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return null; }
    }
}
