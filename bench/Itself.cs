using System.Diagnostics;

namespace Bench;

/// <summary>Starts this program again, in another process.</summary>
static class Itself
{
    /// <summary>Starts the process; the caller reads its output.</summary>
    public static Process Start(params string[] arguments) => Start(arguments, isRead: true);

    /// <summary>Runs the process with its output on the console, and returns its exit code.</summary>
    public static int Run(params string[] arguments)
    {
        using var process = Start(arguments, isRead: false);
        process.WaitForExit();
        return process.ExitCode;
    }

    static Process Start(string[] arguments, bool isRead)
    {
        var program = Environment.ProcessPath!;
        string[] own = Path.GetFileNameWithoutExtension(program) == "dotnet" ? [typeof(Itself).Assembly.Location] : [];
        return Process.Start(new ProcessStartInfo(program, [.. own, .. arguments]) { RedirectStandardOutput = isRead })!;
    }
}
