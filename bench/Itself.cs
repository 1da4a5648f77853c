using System.Diagnostics;

namespace Bench;

/// <summary>This program once more, in a process of its own.</summary>
static class Itself
{
    /// <summary>Starts it; the caller reads what it says.</summary>
    public static Process Start(params string[] arguments) => Start(arguments, isRead: true);

    /// <summary>Lets it speak for itself, and returns how it ended.</summary>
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
